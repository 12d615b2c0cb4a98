import { createSlice } from '@reduxjs/toolkit'
import type { DezSelf } from '@/types/dez'
import { setters } from './setters'

const initialState = {
  dezSelfData: {} as Partial<DezSelf>,
  /** How far the first import is that the creator has asked for; "complete" and "celebrated" pass by themselves. */
  firstImport: 'none' as 'none' | 'running' | 'complete' | 'celebrated',
  /** Percent. */
  progress: 0,
}

export const DEZSlice = createSlice({ name: 'DEZ', initialState, reducers: setters(initialState) })

export const { setDezSelfData, setFirstImport, setProgress } = DEZSlice.actions
