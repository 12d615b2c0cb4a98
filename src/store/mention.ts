import { createSlice } from '@reduxjs/toolkit'
import { setters } from './setters'

const initialState = {
  mentionVisible: false,
  mentionText: '',
  mentionId: '' as string | undefined,
}

export const mentionSlice = createSlice({
  name: 'Mention',
  initialState,
  reducers: setters(initialState),
})

export const { setMentionVisible, setMentionText, setMentionId } = mentionSlice.actions
