import Link from 'lucide-react-native/icons/link-2'
import { useRef, useState } from 'react'
import { LayoutAnimation } from 'react-native'
import { setNewGuidData } from '@/actions/app/guide'
import { postBioredirect } from '@/actions/bio/redirect'
import { CActionSheet } from '@/components/overlays/CActionSheet'
import { formFooter } from '@/components/overlays/sheetFooter'
import { noteInputFault } from '@/core/inputFaults'
import { EntryField } from '@/pages/bio/editing/EntryField'
import { getLinkUrl } from '@/pages/bio/links/getLinkUrl'
import { TimeZoneList } from '@/pages/bio/times/TimeZoneList'
import { useAppDispatch } from '@/store/rootStore'
import { RedirectForm } from './RedirectForm'
import { useRedirectDraft } from './useRedirectDraft'

interface LinkRedirectSheetsProps {
  id: string
  showSheet: boolean
  onClose: () => void
}

/** Where the creator sends all visitors of her page for a while. */
export function LinkRedirectSheets({ id, showSheet, onClose }: LinkRedirectSheetsProps) {
  const dispatch = useAppDispatch()
  const draft = useRedirectDraft()
  const { redirect, isComplete, isRunning, start, zone } = draft
  const [opened, setView] = useState<'form' | 'address' | 'zone'>('form')
  /** One that turns out to run can no longer be changed there. */
  const view = isRunning ? 'form' : opened
  const [isRefused, setIsRefused] = useState(false)
  const isSaving = useRef(false)

  const show = (next: typeof view) => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut)
    setNewGuidData('REDIRECT_LINK')
    setView(next)
  }
  const submit = async () => {
    show('form')
    setIsRefused(!isComplete)
    if (!isComplete) return noteInputFault()
    isSaving.current = true
    onClose()
    // What the service did not take is still there at the next opening.
    if (await dispatch(postBioredirect({ ...redirect, timezone: zone })).unwrap()) draft.goOnFrom(redirect)
  }

  return (
    <CActionSheet
      id={id}
      showSheet={showSheet}
      gestureEnabled={false}
      onClose={() => {
        if (!isSaving.current) draft.forget()
        isSaving.current = false
        setIsRefused(false)
        setView('form')
        onClose()
      }}
      showFooter
      footerOpt={formFooter('Redirect', view === 'zone' ? () => show('form') : onClose, () => void submit())}
      isEditMode={view === 'address'}
      editModeRender={
        <EntryField
          title="REDIRECT"
          placeholder="Enter the Redirect URL"
          source={Link}
          keyboardType="email-address"
          value={redirect.redirectUrl}
          onSubmit={text => {
            draft.change({ redirectUrl: getLinkUrl(text) })
            show('form')
          }}
        />
      }
      showModeRender={
        view === 'zone' ? (
          <TimeZoneList
            zone={zone}
            time={start}
            onPick={chosen => {
              draft.setZone(chosen)
              show('form')
            }}
          />
        ) : (
          <RedirectForm draft={draft} isRefused={isRefused && !isComplete} show={show} />
        )
      }
    />
  )
}
