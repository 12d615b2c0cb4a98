import { useRef, useState } from 'react'
import { LayoutAnimation } from 'react-native'
import { ColorPicker } from '@/components/fields/ColorPicker'
import { CActionSheet } from '@/components/overlays/CActionSheet'
import { formFooter, overviewFooter } from '@/components/overlays/sheetFooter'
import { noteInputFault } from '@/core/inputFaults'
import { EntryField } from '@/pages/bio/editing/EntryField'
import type { TemplateNode } from '@/types/template'
import { SocialFormView } from './SocialFormView'
import { SocialList } from './SocialList'
import { formOf, newAccount, type SocialFields, type SocialForm } from './socialForm'
import { SOCIAL_PLATFORMS } from './socialPlatforms'
import { useSocialEdits } from './useSocialEdits'

interface ScoialsActionSheetProps {
  id?: string
  showSheet: boolean
  onClose: () => void
  /** The sheet opens on its form, and closes with it. */
  account?: TemplateNode
}

/** Where the creator keeps the accounts that her page leads to. */
export function ScoialsActionSheet({ id = 'socialsSheet', showSheet, onClose, account }: ScoialsActionSheetProps) {
  const { saveAccount } = useSocialEdits()
  const [form, setForm] = useState<SocialForm>()
  const mixed = useRef('')

  const open = (next?: SocialForm) => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut)
    setForm(next)
  }
  const change = (changes: Partial<SocialFields>, view: Partial<SocialForm> = {}) =>
    form && open({ ...form, editing: undefined, ...view, account: { ...form.account, ...changes } })

  const leave = () => (account ? onClose() : open())
  const submit = () => {
    if (!form?.account.url) {
      noteInputFault()
      return change({}, { isRefused: true })
    }
    saveAccount(form)
    leave()
  }
  const footer = () => {
    if (!form) return overviewFooter('Socials', onClose)
    if (form.editing !== 'color') return formFooter('Edit Social', leave, submit)
    return formFooter(
      'Edit Color',
      () => change({}),
      () => change(mixed.current ? { iconColor: mixed.current } : {}),
    )
  }

  return (
    <CActionSheet
      id={id}
      showSheet={showSheet}
      gestureEnabled={false}
      onBeforeShow={() => setForm(account && formOf(account, true))}
      onClose={() => {
        setForm(undefined)
        onClose()
      }}
      showFooter
      footerOpt={footer()}
      isEditMode={form?.editing === 'url'}
      editModeRender={
        form && (
          <EntryField
            title={form.account.icon}
            placeholder={SOCIAL_PLATFORMS[form.account.icon]}
            value={form.account.url}
            keyboardType="email-address"
            maxLength={272}
            findFault={(text, isHandedIn) => (isHandedIn && !text.trim() ? 'Please enter a username/URL.' : '')}
            onSubmit={text => change({ url: text.replace(/\s/g, '') }, { isRefused: false })}
          />
        )
      }
      showModeRender={
        !form ? (
          <SocialList onAdd={icon => open(newAccount(icon))} onOpen={node => open(formOf(node, false))} />
        ) : form.editing === 'color' ? (
          <ColorPicker
            color={form.account.iconColor}
            onChange={color => {
              mixed.current = color
            }}
          />
        ) : (
          <SocialFormView
            form={form}
            show={changes => change({}, changes)}
            onStyle={iconColorStyle => {
              mixed.current = ''
              const iconColor = form.account.iconColor || '#222222' // as it is drawn
              change({ iconColorStyle, iconColor }, iconColorStyle === 'Custom' ? { editing: 'color' } : {})
            }}
          />
        )
      }
    />
  )
}
