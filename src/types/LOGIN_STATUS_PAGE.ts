/** What the link status page tells. */
export enum LOGIN_STATUS_PAGE {
  /** The sign-up link has expired. */
  RESEND_SIGNUP_CODE,
  /** The sign-up link was used before. */
  RESEND_SIGNUP_CODE_OBSOLETE,
  /** The reset link has expired. */
  RESEND_PASS_CODE,
  /** The new password is in force. */
  RESEND_PASS_CODE_SUCCESS,
  /** The reset link was used before. */
  RESEND_PASS_CODE_OBSOLETE,
  /** A new sign-up link is on its way. */
  SEND_SIGNUP_CODE_SUCCESS,
  /** A reset link is on its way. */
  SEND_PASS_CODE_SUCCESS,
}
