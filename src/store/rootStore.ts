import { configureStore, createAsyncThunk, isRejected, type Middleware } from '@reduxjs/toolkit'
import { useDispatch, useSelector } from 'react-redux'
import { reportMistake } from '@/platform/system/crash'
import { createPersistor } from './persistence'
import { type RootState, rootReducer } from './rootReducer'

export type { RootState }

const REQUEST_ERRORS = ['AxiosError', 'CanceledError', 'RequestError']

/** An action may leave a failed request alone: what was there before stays. Anything else that ends it is a mistake. */
const reportMistakes: Middleware = () => next => action => {
  if (isRejected(action) && !REQUEST_ERRORS.includes(`${action.error.name}`)) reportMistake(action.error)
  return next(action)
}

export const rootStore = configureStore({
  reducer: rootReducer,
  // Their checks walk through the whole state at every action, which would be felt with 3 MB.
  middleware: standard => standard({ serializableCheck: false, immutableCheck: false }).concat(reportMistakes),
})

export type AppDispatch = typeof rootStore.dispatch

export const persistor = createPersistor(rootStore)

export const useAppDispatch = useDispatch.withTypes<AppDispatch>()
export const useAppSelector = useSelector.withTypes<RootState>()
export const createAppAsyncThunk = createAsyncThunk.withTypes<{ state: RootState; dispatch: AppDispatch }>()
