import { createSlice } from '@reduxjs/toolkit'
import { setters } from './setters'

/** The toasts that don't look like the others: of a lost connection, and of the referral programme. */
export type MentionId = 'App' | 'taskStatus'

const initialState = {
  mentionVisible: false,
  mentionText: '',
  mentionId: '' as MentionId | '',
}

export const mentionSlice = createSlice({
  name: 'Mention',
  initialState,
  reducers: setters(initialState),
})

export const { setMentionVisible, setMentionText, setMentionId } = mentionSlice.actions
