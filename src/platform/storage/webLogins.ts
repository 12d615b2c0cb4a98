/** React Native can't do it on iPhones, whose private pages keep no login anyway, nor any page in a browser. */
export const forgetWebLogins = () => {}
