import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { setters } from './setters'

export const errorMessage = {
  nameIdentical: 'It cannot be the same as the current one.',
  bioUrlIdentical: 'Your new URL cannot be the same as your previous one.',
  bioUrlOffSize: 'You can enter up to 64 characters.',
  bioUrlPattern: 'Must be at least 5 characters. Letters, numbers and special character “-” are allowed.',
  currentNullError: 'Please enter your current password.',
  currentShortError: 'The password you entered is too short.',
  newPassNullError: 'Please enter your new password.',
  newPassError: 'Must be at least 8 characters including letters and numbers.',
  confirmPassError: 'Passwords must match.',
}

/** Wider than the rule at sign-up: every visible character will do. */
const passwordPattern = /^(?=.*\d)(?=.*[a-zA-Z])\S{8,}$/

const noPasswords = {
  currentPassword: '',
  newPassword: '',
  confirmPassword: '',
  currentPassError: '',
  newPassError: '',
  confirmPassError: '',
  /** Each keeps the header's "Save" off. */
  currentErrorLock: true,
  newErrorLock: true,
  confirmErrorLock: true,
}

/** What is being typed on the screens of My Account, whose "Save" stands in the header. */
const initialState = {
  firstName: '',
  firstNameLegal: true,
  firstUpdateName: false,
  alias: '',
  aliasLegal: true,
  errorText: '',
  ...noPasswords,
}

type State = typeof initialState

function judgeConfirmation(state: State) {
  state.confirmErrorLock = state.confirmPassword !== state.newPassword
  state.confirmPassError = state.confirmErrorLock ? errorMessage.confirmPassError : ''
}

export const accountSlice = createSlice({
  name: 'accountSlice',
  initialState,
  reducers: {
    ...setters(initialState),
    setCurrentPassword(state, { payload }: PayloadAction<string>) {
      state.currentPassword = payload
      state.currentErrorLock = payload.length < 8
      if (!payload) state.currentPassError = errorMessage.currentNullError
      else state.currentPassError = state.currentErrorLock ? errorMessage.currentShortError : ''
    },
    setNewPassword(state, { payload }: PayloadAction<string>) {
      state.newPassword = payload
      state.newErrorLock = !passwordPattern.test(payload)
      if (!payload) {
        state.newPassError = errorMessage.newPassNullError
        return
      }
      state.newPassError = state.newErrorLock ? errorMessage.newPassError : ''
      judgeConfirmation(state)
    },
    setConfirmPassword(state, { payload }: PayloadAction<string>) {
      state.confirmPassword = payload
      judgeConfirmation(state)
    },
    forgetPasswords: state => ({ ...state, ...noPasswords }),
  },
})

export const {
  forgetPasswords,
  setAlias,
  setAliasLegal,
  setConfirmPassword,
  setCurrentPassword,
  setErrorText,
  setFirstName,
  setFirstNameLegal,
  setFirstUpdateName,
  setNewPassword,
} = accountSlice.actions
