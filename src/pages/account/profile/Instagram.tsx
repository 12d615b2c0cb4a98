import { useEffect, useRef } from 'react'
import { getAuth } from '@/actions/account/socialLogin'
import { Site } from '@/components/screens/Site'
import { useMoveOn } from '@/components/screens/useMoveOn'
import { OfflinePage } from '@/components/waiting/OfflinePage'
import { setting } from '@/core/setting'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { AUTH_ERROR, setAuthError } from '@/store/userInfo'
import type { ScreenProps } from '@/types/routes'

/** Connects the creator's Instagram account, on Instagram's own pages. */
export function Instagram({ route }: ScreenProps<'Instagram'>) {
  const moveOn = useMoveOn()
  const dispatch = useAppDispatch()
  const userId = useAppSelector(state => state.userInfo.userInfoData.data?.id)
  const failure = useAppSelector(state => state.userInfo.authError)
  const sentCode = useRef('')

  // Also at the start: the app may have been closed on a failure.
  useEffect(() => {
    const forget = () => void dispatch(setAuthError(''))
    forget()
    return forget
  }, [dispatch])

  const redirectUri = `${setting('ORIGIN')}/bio/redirect.html`

  /** Instagram hands the code over in the address of the page that it leads back to. */
  const follow = ({ url }: { url: string }) => {
    const answer = `${setting('INSTAGRAM_FORWARD_URL')}?u=${encodeURIComponent(`${redirectUri}?code=`)}`
    const code = url.startsWith(answer) && url.slice(answer.length).split('%23')[0]
    if (!code || code === sentCode.current) return
    sentCode.current = code
    const { navigateName } = route.params ?? {}
    void dispatch(getAuth({ app: 'duvizizovov', code, redirectUri, userId, type: 'Instagram', navigateName, moveOn }))
  }

  const tryAgain = () => {
    sentCode.current = ''
    dispatch(setAuthError(''))
  }

  if (failure === AUTH_ERROR.LOST) return <OfflinePage reload={tryAgain} />
  if (failure) return null
  return <Site incognito source={{ uri: loginAddress(redirectUri) }} onNavigationStateChange={follow} />
}

function loginAddress(redirectUri: string) {
  const appId = setting('INSTAGRAM_APP_ID')
  const next = `/oauth/authorize%3Fapp_id%3D${appId}%26scope%3Duser_profile%2Cuser_media%26response_type%3Dcode%26redirect_uri%3D${redirectUri}`
  return `${setting('INSTAGRAM_LOGIN_URL')}?force_authentication=1&enable_fb_login=1&platform_app_id=${appId}&next=${next}`
}
