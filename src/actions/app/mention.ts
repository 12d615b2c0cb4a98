import { setMentionId, setMentionText, setMentionVisible } from '@/store/mention'
import { createAppAsyncThunk } from '@/store/rootStore'

interface Mention {
  mentionText: string
  /** Empty shows it on every `Toast`, none on those without an id. */
  mentionId?: string
  /** Milliseconds. */
  duration?: number
  /** It takes the place of one that shows. */
  isUrgent?: boolean
}

let end: ReturnType<typeof setTimeout>

/** Shows a one-line toast; while another one shows, it is dropped, unless it is urgent. */
export const showMention = createAppAsyncThunk(
  'Mention/showMention',
  ({ mentionText, mentionId, duration = 1500, isUrgent }: Mention, { dispatch, getState }) => {
    if (getState().mention.mentionVisible && !isUrgent) return
    clearTimeout(end)
    dispatch(setMentionText(mentionText))
    dispatch(setMentionId(mentionId))
    dispatch(setMentionVisible(true))
    end = setTimeout(() => {
      dispatch(setMentionVisible(false))
      dispatch(setMentionId(''))
      dispatch(setMentionText(''))
    }, duration)
  },
)
