import { createSlice } from '@reduxjs/toolkit'
import { setters } from './setters'

const initialState = {
  firstName: '',
  firstNameLegal: true,
  firstUpdateName: false,
  alias: '',
  aliasLegal: true,
  currentPassword: '',
  newPassword: '',
  currentErrorLock: true,
  newErrorLock: true,
  confirmErrorLock: true,
}

export const accountSlice = createSlice({
  name: 'accountSlice',
  initialState,
  reducers: setters(initialState),
})

export const {
  setFirstName,
  setFirstNameLegal,
  setFirstUpdateName,
  setAlias,
  setAliasLegal,
  setCurrentPassword,
  setNewPassword,
  setCurrentErrorLock,
  setNewErrorLock,
  setConfirmErrorLock,
} = accountSlice.actions
