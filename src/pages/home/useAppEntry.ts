import { useEffect, useState } from 'react'
import { Platform } from 'react-native'
import { getTTAuth } from '@/actions/account/socialLogin'
import { postPushInfoTrackMobileBatch, setPushInfoTrackPendingAsync } from '@/actions/tracking/trackPush'
import { fromAnywhere } from '@/core/moveOn'
import { setting } from '@/core/setting'
import { AFInit } from '@/core/tracking/analytics'
import type { PushTap } from '@/platform/system/appBridge.types'
import { type AttributionLink, attribution } from '@/platform/system/attribution'
import { bridgeEvents } from '@/platform/system/bridgeEvents'
import { rootStore, useAppSelector } from '@/store/rootStore'
import { LOGIN_STATUS } from '@/store/userInfo'
import type { RootNavigation } from '@/types/routes'
import { getParams, OPEN_APP_SOURCE } from '@/utils/appLink'
import { checkRegister, checkResetPassWord } from './accountLink'
import { openAppFromEmail, openAppLink, openPath } from './appLinks'
import { openPage } from './openPage'

const { dispatch } = rootStore

/** Takes in who opens the app from outside: by a push, a link, the attribution service or TikTok's login. */
export function useAppEntry(root: RootNavigation) {
  const hasSession = useAppSelector(state => state.userInfo.loginStatus !== LOGIN_STATUS.NONE)
  /** A newsletter's link waits for the first session: its page will want to load. */
  const [heldLink, setHeldLink] = useState('')

  useEffect(() => {
    if (!heldLink || !hasSession) return
    setHeldLink('')
    openAppFromEmail(root, heldLink)
  }, [heldLink, hasSession, root])

  useEffect(() => {
    const openLink = (link: string) => {
      const { source } = getParams(link)
      if (source === OPEN_APP_SOURCE.EMAIL) setHeldLink(link)
      else if (source === OPEN_APP_SOURCE.REGISTER) checkRegister(link, root)
      else if (source === OPEN_APP_SOURCE.RESETPASSWORD) checkResetPassWord(link, root)
      else openAppLink(root, link)
    }
    const stops = [
      bridgeEvents.onSendPushInfo.listen(tap => openPush(root, tap)),
      bridgeEvents.onAppLink.listen(openLink),
      bridgeEvents.onTTResp.listen(({ authCode }) => connectTikTok(root, authCode)),
      attribution.onLink(link => openAttributed(root, link)),
    ]
    AFInit()
    return () => {
      for (const stop of stops) stop()
    }
  }, [root])
}

function openPush(root: RootNavigation, { title, body, messageId, routerName, params, eventName }: PushTap) {
  if (title && body && messageId) {
    void dispatch(setPushInfoTrackPendingAsync({ message_id: messageId, send_title: title, send_content: body }))
  }
  if (!params) openPage(root, routerName)
  void dispatch(postPushInfoTrackMobileBatch({ eventName: eventName ?? '' }))
}

/** iOS delivers the same link as an app link. */
function openAttributed(root: RootNavigation, { deepLinkStatus, data }: AttributionLink) {
  if (Platform.OS === 'ios' || deepLinkStatus === 'NOT_FOUND') return
  openPath(root, data?.path?.split('/').slice(2) ?? [])
}

function connectTikTok(root: RootNavigation, code: string) {
  const data = JSON.stringify({
    app: 'tiktokApp',
    redirectUri: `${setting('ORIGIN')}/bio/redirect.html`,
    userId: rootStore.getState().userInfo.userInfoData.data?.id,
    type: 'Tiktok',
  })
  void dispatch(getTTAuth({ code, data, moveOn: fromAnywhere(root) }))
}
