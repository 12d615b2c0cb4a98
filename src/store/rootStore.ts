import { configureStore, createAsyncThunk, isRejected, type Middleware, type UnknownAction } from '@reduxjs/toolkit'
import { useDispatch, useSelector, useStore } from 'react-redux'
import { reportMistake } from '@/platform/system/crash'
import { isRequestError } from '@/utils/RequestError'
import { rootReducer } from './rootReducer'
import { createPersistor } from './saving/persistence'
import type { RootState } from './slices'

export type { RootState }

/** An action may leave a failed request alone: what was there before stays. Anything else that ends it is a mistake. */
const reportMistakes: Middleware = () => next => action => {
  if (isRejected(action) && !isRequestError(action.error)) reportMistake(action.error)
  return next(action)
}

export const rootStore = configureStore({
  reducer: rootReducer,
  // Their checks walk through the whole state at every action, which would be felt with 3 MB.
  middleware: standard => standard({ serializableCheck: false, immutableCheck: false }).concat(reportMistakes),
})

export type AppDispatch = typeof rootStore.dispatch

/** Something to dispatch. */
export type Step = UnknownAction | ((dispatch: AppDispatch, getState: () => RootState) => unknown)

export const persistor = createPersistor(rootStore)

export const useAppDispatch = useDispatch.withTypes<AppDispatch>()
export const useAppSelector = useSelector.withTypes<RootState>()
/** For handlers that want the state as it is then. */
export const useAppStore = useStore.withTypes<typeof rootStore>()

const createThunk = createAsyncThunk.withTypes<{ state: RootState; dispatch: AppDispatch }>()

/** An action that takes its time. Whatever ends it early is handed on as it was thrown. */
export const createAppAsyncThunk = ((...[type, run, options]: Parameters<typeof createThunk>) =>
  createThunk(type, run, { serializeError: error => error as Error, ...options })) as typeof createThunk
