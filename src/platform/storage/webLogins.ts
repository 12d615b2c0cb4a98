/** Elsewhere the app has no say in it, and pages that begin without logins keep none. */
export const forgetWebLogins = () => {}
