import { useEffect, useRef, useState } from 'react'
import { getNewestVersion } from '@/actions/app/version'
import { openAppStore } from '@/core/openLink'
import { trackClick, trackPageExposure } from '@/core/tracking/track'
import { VERSION } from '@/core/version'
import { closeApp } from '@/platform/system/closeApp'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { LOGIN_STATUS } from '@/store/userInfo'
import { NewVersionDialog } from './NewVersionDialog'
import { pageCode } from './trackConstants'

/** Looks once for a newer version of the app, and asks for an update that nobody can do without. */
export function NewVersionModal() {
  const dispatch = useAppDispatch()
  const loginStatus = useAppSelector(state => state.userInfo.loginStatus)
  const route = useAppSelector(state => state.router.currentRouter)
  const [newest, setNewest] = useState('')
  const [isOpen, setOpen] = useState(false)
  const isChecked = useRef(false)

  useEffect(() => {
    if (loginStatus === LOGIN_STATUS.NONE || isChecked.current) return
    void dispatch(getNewestVersion())
      .unwrap()
      .then(answer => {
        if (!answer) return
        isChecked.current = true
        setNewest(answer.name)
        setOpen(answer.forceUpdate && answer.name !== VERSION)
      })
  }, [loginStatus, dispatch])

  const track = (report: typeof trackClick, eventName: string) => {
    const page = pageCode(route)
    report(dispatch, {
      eventName,
      spmCurr: `vavorudi.${page}.${eventName}`,
      eventData: { current_version_name: VERSION, latest_version_name: newest, spm_b: page },
    })
  }

  const update = () => {
    track(trackClick, 'forceupdate_layer_update_click')
    void openAppStore()
  }

  const refuse = () => {
    track(trackClick, 'forceupdate_layer_noupdate_click')
    setTimeout(closeApp ?? (() => setOpen(false)), 1000)
  }

  return (
    <NewVersionDialog
      visible={isOpen}
      version={newest}
      onShown={() => track(trackPageExposure, 'forceupdate_layer_expo')}
      onUpdate={update}
      onRefuse={refuse}
    />
  )
}
