import { checkResetPswToken, checkSignupEmailparams } from '@/actions/account/emailLinks'
import { logOut } from '@/actions/account/logOut'
import { showModal } from '@/core/messages/showModal'
import { fromAnywhere, type MoveOn } from '@/core/moveOn'
import { openTab } from '@/core/openTab'
import { trackClick, trackPageExposure } from '@/core/tracking/track'
import { rootStore } from '@/store/rootStore'
import { isSignedIn } from '@/store/userInfo'
import type { RootNavigation } from '@/types/routes'
import { decoded } from '@/utils/appLink'

const { dispatch } = rootStore

/** The web address that an app link carries, with its query. Without a token it is of no use. */
function mailedAddress(link: string) {
  const redirectUri = decoded(link.split('webUri=')[1])?.split('#')[0] ?? ''
  const query = new URLSearchParams(redirectUri.split('?')[1])
  const token = query.get('token')
  return token ? { redirectUri, token, client_id: query.get('client_id') ?? '' } : undefined
}

/** Finishes a sign-up. */
export function checkRegister(link: string, root: RootNavigation) {
  const address = mailedAddress(link)
  if (!address) return
  // Whoever opens the link again that signed her in is where it leads.
  if (address.token === rootStore.getState().userInfo.signUpToken) return openTab(root, 'Home')
  const moveOn = fromAnywhere(root)
  asNobody(moveOn, () => void dispatch(checkSignupEmailparams({ ...address, moveOn })), {
    title: 'You’ve signed in to another account',
    desc: 'To continue signing up, you need to log out from the current account.',
    eventName: 'sign_up_popup',
    spmCurr: 'vavorudi.su.sign_up_popup_logout',
  })
}

/** Starts a password reset. */
export function checkResetPassWord(link: string, root: RootNavigation) {
  const address = mailedAddress(link)
  if (!address) return
  const { token, redirectUri } = address
  const moveOn = fromAnywhere(root)
  asNobody(moveOn, () => void dispatch(checkResetPswToken({ token, redirectUri, moveOn })), {
    title: 'You’ve signed in to an account',
    desc: 'To continue with the Reset-password progress, you need to log out from the current account.',
    eventName: 'reset_password_popup',
    spmCurr: 'vavorudi.rp.reset_password_popup_logout',
  })
}

interface Question {
  title: string
  desc: string
  eventName: string
  spmCurr: string
}

/** Goes on at once while nobody is signed in, else once the creator has agreed to log out. */
function asNobody(moveOn: MoveOn, goOn: () => void, { title, desc, eventName, spmCurr }: Question) {
  if (!isSignedIn(rootStore.getState().userInfo.loginStatus)) return goOn()

  trackPageExposure(dispatch, { eventName, spmCurr })
  const { forgotten } = rootStore.getState().userInfo
  const agree = () => {
    // An iPhone asks as often as the link was opened: the next answer would log out whom the first has signed in.
    if (rootStore.getState().userInfo.forgotten !== forgotten) return
    trackClick(dispatch, { eventName: `${eventName}_btn`, spmCurr: `${spmCurr}_sent_btn` })
    void logOut(moveOn, goOn)
  }
  showModal({ title, desc, okText: 'Log out and continue', onOk: agree })
}
