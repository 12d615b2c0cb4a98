/** iPhones and browsers don't let the app do it. An iPhone's private pages keep no login anyway. */
export const forgetWebLogins = () => {}
