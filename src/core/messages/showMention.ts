import { type MentionId, setMentionId, setMentionText, setMentionVisible } from '@/store/mention'
import { createAppAsyncThunk } from '@/store/rootStore'

interface Mention {
  mentionText: string
  /** For one that doesn't look like the others. */
  mentionId?: MentionId
  /** Milliseconds. */
  duration?: number
  /** It takes the place of one that shows. */
  isUrgent?: boolean
}

let end: ReturnType<typeof setTimeout>

/** Says a sentence in passing, on whatever screen. While another one shows, it is dropped, unless it is urgent. */
export const showMention = createAppAsyncThunk(
  'Mention/showMention',
  ({ mentionText, mentionId, duration = 1500, isUrgent }: Mention, { dispatch, getState }) => {
    if (getState().mention.mentionVisible && !isUrgent) return
    clearTimeout(end)
    dispatch(setMentionText(mentionText))
    dispatch(setMentionId(mentionId ?? ''))
    dispatch(setMentionVisible(true))
    end = setTimeout(() => {
      dispatch(setMentionVisible(false))
      dispatch(setMentionId(''))
      dispatch(setMentionText(''))
    }, duration)
  },
)
