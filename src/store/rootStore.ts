import { configureStore, createAsyncThunk } from '@reduxjs/toolkit'
import { useDispatch, useSelector } from 'react-redux'
import { createPersistor } from './persistence'
import { type RootState, rootReducer } from './rootReducer'

export type { RootState }

export const rootStore = configureStore({
  reducer: rootReducer,
  // Their checks walk through the whole state at every action, which would be felt with 3 MB.
  middleware: standard => standard({ serializableCheck: false, immutableCheck: false }),
})

export type AppDispatch = typeof rootStore.dispatch

export const persistor = createPersistor(rootStore)

export const useAppDispatch = useDispatch.withTypes<AppDispatch>()
export const useAppSelector = useSelector.withTypes<RootState>()
export const createAppAsyncThunk = createAsyncThunk.withTypes<{ state: RootState; dispatch: AppDispatch }>()
