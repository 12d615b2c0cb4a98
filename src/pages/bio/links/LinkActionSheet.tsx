import { useState } from 'react'
import { LayoutAnimation } from 'react-native'
import { initTimeZoneData } from '@/actions/bio/timeZones'
import { CActionSheet } from '@/components/overlays/CActionSheet'
import { formFooter, overviewFooter } from '@/components/overlays/sheetFooter'
import { showErrorNotificationFeedback } from '@/core/haptics'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import type { TemplateNode } from '@/types/template'
import { LinkEntry } from './LinkEntry'
import { LinkFormView } from './LinkFormView'
import { LinkList } from './LinkList'
import { LinkZone } from './LinkZone'
import { EMPTY_FORM, formOf, type LinkForm, type LinkFormProps } from './linkForm'
import { useLinkEdits } from './useLinkEdits'

interface LinkActionSheetProps {
  id?: string
  showSheet: boolean
  onClose: () => void
  /** The sheet opens on its form, and closes with it. */
  link?: TemplateNode
}

/** Where the creator keeps the links of her page. */
export function LinkActionSheet({ id = 'linkSheet', showSheet, onClose, link }: LinkActionSheetProps) {
  const dispatch = useAppDispatch()
  const hasZones = useAppSelector(state => state.link.timeZoneList.length > 0)
  const { saveLink } = useLinkEdits()
  const [form, setForm] = useState<LinkForm>()

  const open: typeof setForm = next => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut)
    setForm(next)
  }
  const leave = () => (link ? onClose() : open(undefined))
  const submit = () => {
    if (!form) return
    if (form.link.title && form.link.url) {
      saveLink(form)
      leave()
    } else {
      showErrorNotificationFeedback()
      open({ ...form, choosingZone: undefined, isRefused: true })
    }
  }

  const pieces: LinkFormProps | undefined = form && {
    form,
    show: changes => open(now => now && { ...now, ...changes }),
    changeLink: changes => setForm(now => now && { ...now, link: { ...now.link, ...changes } }),
  }
  return (
    <CActionSheet
      id={id}
      showSheet={showSheet}
      gestureEnabled={false}
      onBeforeShow={() => {
        setForm(link && formOf(link))
        if (!hasZones) void dispatch(initTimeZoneData()) // a new link gets the phone's
      }}
      onClose={() => {
        setForm(undefined)
        onClose()
      }}
      showFooter
      footerOpt={form ? formFooter('Edit Links', leave, submit) : overviewFooter('Links', onClose)}
      isEditMode={form?.writing !== undefined}
      editModeRender={pieces && <LinkEntry {...pieces} />}
      showModeRender={
        !pieces ? (
          <LinkList onAdd={() => open(EMPTY_FORM)} onOpen={node => open(formOf(node))} />
        ) : form?.choosingZone ? (
          <LinkZone {...pieces} />
        ) : (
          <LinkFormView {...pieces} />
        )
      }
    />
  )
}
