import { LOGIN_STATUS_PAGE } from '@/types/LOGIN_STATUS_PAGE'
import type { TrackEvent } from '@/types/tracking'
import { TITLE_RESETPASS, TITLE_SIGNUP } from '@/utils/accountTexts'

interface LinkStatusPage {
  heading: string
  title: string
  des: string
  btn?: string
  /** What the button does: another mail, the sign-in screen, or straight in with the login that came with a reset. */
  leadsTo: 'mail' | 'signIn' | 'account'
  onLoad?: TrackEvent
  onClick?: TrackEvent
}

const event = (eventName: string, spmCurr: string): TrackEvent => ({ eventName, spmCurr: `vavorudi.${spmCurr}` })

/** What becomes of a mailed link, and the one step that follows. */
export const linkStatusPages: Record<LOGIN_STATUS_PAGE, LinkStatusPage> = {
  [LOGIN_STATUS_PAGE.RESEND_SIGNUP_CODE]: {
    heading: TITLE_SIGNUP,
    title: 'LINK EXPIRED',
    des: 'This link has expired. Click the button below to resend a verification email for signup.',
    btn: 'Resend',
    leadsTo: 'mail',
    onLoad: event('sign_up_link_expired', 'sign_up_link_expired'),
    onClick: event('sign_up_link_expired_btn', 'su.sign_up_link_expired_btn'),
  },
  [LOGIN_STATUS_PAGE.RESEND_SIGNUP_CODE_OBSOLETE]: {
    heading: TITLE_SIGNUP,
    title: 'LINK HAS ALREADY BEEN USED',
    des: 'You’ve already verified your account with this link.',
    btn: 'OK',
    leadsTo: 'signIn',
    onLoad: event('sign_up_link_used', 'su.sign_up_used'),
    onClick: event('sign_up_link_used_btn', 'su.sign_up_used_btn'),
  },
  [LOGIN_STATUS_PAGE.RESEND_PASS_CODE]: {
    heading: TITLE_RESETPASS,
    title: 'LINK EXPIRED',
    des: 'This link has expired. Click the button below to resend an email to reset your password.',
    btn: 'Resend',
    leadsTo: 'mail',
    onLoad: event('reset_password_link_expired', 'reset_password_link_expired'),
    onClick: event('reset_password_link_expired_btn', 'rp.sign_up_link_expired_btn'),
  },
  [LOGIN_STATUS_PAGE.RESEND_PASS_CODE_SUCCESS]: {
    heading: TITLE_RESETPASS,
    title: 'CONGRATULATIONS',
    des: "You've reset your password successfully. Click the button below to sign in your account.",
    btn: 'Sign in',
    leadsTo: 'account',
    onLoad: event('reset_password_success', 'reset_password_success'),
    onClick: event('reset_password_success_btn', 'rp.reset_password_success_btn'),
  },
  [LOGIN_STATUS_PAGE.RESEND_PASS_CODE_OBSOLETE]: {
    heading: TITLE_RESETPASS,
    title: 'LINK HAS ALREADY BEEN USED',
    des: 'Click the button to restart.',
    btn: 'OK',
    leadsTo: 'signIn',
  },
  [LOGIN_STATUS_PAGE.SEND_SIGNUP_CODE_SUCCESS]: {
    heading: TITLE_SIGNUP,
    title: 'VERIFICATION LINK SENT',
    des: 'Sign in to your email to verify your account. Please check your email, including in the spam and promotional folders.',
    btn: 'Sign in',
    leadsTo: 'signIn',
    onLoad: event('sign_up_link_sent', 'su.sign_up_link_sent'),
    onClick: event('sign_up_link_sent_btn', 'su.sign_up_link_sent_btn'),
  },
  [LOGIN_STATUS_PAGE.SEND_PASS_CODE_SUCCESS]: {
    heading: TITLE_RESETPASS,
    title: 'RESET PASSWORD LINK SENT',
    des: 'Sign in to your email to reset your password. Please check your email, including in the spam and promotional folders.',
    leadsTo: 'signIn',
    onLoad: event('reset_password_link_sent', 'rp.reset_password_link_sent'),
  },
}
