import { createAction } from '@reduxjs/toolkit'
import { type RootState, slices } from './slices'
import { withoutAccount } from './withoutAccount'

/** Puts the state that the device kept in place of the initial one. */
export const restoreState = createAction<RootState>('root/restore')

/** Forgets whoever was signed in, and all that was theirs. */
export const forgetAccount = createAction('root/forgetAccount')

export const rootReducer: typeof slices = (state, action) => {
  if (restoreState.match(action)) return action.payload
  if (state && forgetAccount.match(action)) return withoutAccount(state as RootState, slices(undefined, action))
  return slices(state, action)
}
