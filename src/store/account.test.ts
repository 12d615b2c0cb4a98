import { accountSlice, errorMessage, setConfirmPassword, setCurrentPassword, setNewPassword } from './account'

test.each([
  ['too short', [setCurrentPassword('1234567')], { currentPassError: errorMessage.currentShortError }],
  ['emptied', [setCurrentPassword('a'), setCurrentPassword('')], { currentPassError: errorMessage.currentNullError }],
  ['new before its confirmation', [setNewPassword('a')], { confirmPassError: errorMessage.confirmPassError }],
  ['new with a blank', [setNewPassword('abcd 1234')], { newPassError: errorMessage.newPassError }],
  ['new without a digit', [setNewPassword('abcdefg!')], { newPassError: errorMessage.newPassError }],
  [
    'new emptied after it was confirmed',
    [setNewPassword('a!cd1234'), setConfirmPassword('a!cd1234'), setNewPassword('')],
    { newPassError: errorMessage.newPassNullError, newErrorLock: true, confirmPassError: '', confirmErrorLock: false },
  ],
  [
    'all three fine',
    [setCurrentPassword('12345678'), setNewPassword('a!cd1234'), setConfirmPassword('a!cd1234')],
    { currentErrorLock: false, newErrorLock: false, confirmErrorLock: false, newPassError: '', confirmPassError: '' },
  ],
])('passwords that are %s', (_, actions, verdict) => {
  const state = actions.reduce(accountSlice.reducer, accountSlice.getInitialState())
  expect(state).toMatchObject(verdict)
})
