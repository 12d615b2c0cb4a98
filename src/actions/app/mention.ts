import { setMentionId, setMentionText, setMentionVisible } from '@/store/mention'
import { createAppAsyncThunk } from '@/store/rootStore'

interface Mention {
  mentionText: string
  /** Empty shows it on every `Toast`, none on those without an id. */
  mentionId?: string
  /** Milliseconds. */
  duration?: number
}

/** Shows a one-line toast; while another one shows, it is dropped. */
export const showMention = createAppAsyncThunk(
  'Mention/showMention',
  ({ mentionText, mentionId, duration = 1500 }: Mention, { dispatch, getState }) => {
    if (getState().mention.mentionVisible) return
    dispatch(setMentionText(mentionText))
    dispatch(setMentionId(mentionId))
    dispatch(setMentionVisible(true))
    setTimeout(() => {
      dispatch(setMentionVisible(false))
      dispatch(setMentionId(''))
      dispatch(setMentionText(''))
    }, duration)
  },
)
