/** What the screens say on which people sign in, sign up and replace a password. */

export const TITLE_SIGNIN = 'WELCOME TO KELPA!'
export const TITLE_SIGNUP = "LET'S GET STARTED!"
export const TITLE_CREATE_ACCOUNT = 'CREATE YOUR ACCOUNT'
export const TITLE_APPLE_SIGNUP = 'REGISTER INFORMATION'
export const TITLE_VERIFICATION_CODE = 'CHECK YOUR EMAIL \n      FOR A CODE'
export const TITLE_RESETPASS = 'RESET PASSWORD'

/** The "*" marks what has to be filled in. */
export const PLACEHOLDER_EMAIL = 'Email*'
export const PLACEHOLDER_PASS = 'Password*'
export const PLACEHOLDER_CONFIRM_PASS = 'Confirm Password*'
export const PLACEHOLDER_USERNAME = 'Username*'
/** Shown while the field is being filled in. */
export const LPLACEHOLDER_EMAIL = 'Mia@example.com'

export const ERROR_NO_ANSWER =
  "We're having difficulties completing your request. Please check your internet connection or try restarting the app."
export const ERROR_SIGNIN = 'Invalid email or password.'
export const ERROR_EMAIL = 'Invalid email.'
export const ERROR_PASS1 = 'Password may only contain letters and numbers.'
export const ERROR_PASS2 = 'Password should be 8 characters or more.'
export const ERROR_PASS5 = 'Please enter a confirm password.'
export const ERROR_CONFIRM_PASS = "Passwords don't match."
export const ERROR_USERNAME1 = 'Please enter a username.'
export const ERROR_USERNAME2 = 'Username may only contain letters, numbers and hyphen (“-”)'
export const ERROR_USERNAME3 = 'Username should be 5 characters or more.'
export const ERROR_USERNAME4 = 'Username cannot be longer than 64 characters.'
export const ERROR_USERNAME5 = 'The user name has been registered.'
