import { noAnswer } from '@/core/client/requestFailure'
import { setGiftPicStatus, setLocalPopGroup, setPopDetailGroup } from '@/store/activityPop'
import { createAppAsyncThunk } from '@/store/rootStore'
import { bubbleMessages, giftPicture } from '@/utils/answers/newUserProgram'
import { sleep } from '@/utils/sleep'
import { askCenter } from './activityCenter'

/** How long a message shows, and the pause before the next. */
const SHOWN = 2000
const PAUSE = 500
/** The `remindType` of a message that comes again with each visit of Home. */
const ALWAYS = 1

export const getGiftPic = createAppAsyncThunk('ActivityPop/getGiftPic', async (_: undefined, { dispatch }) => {
  const picture = await askCenter('badgeConf', giftPicture).catch(noAnswer)
  if (picture) dispatch(setGiftPicStatus(picture))
})

/** Shows the messages of the activity one after another: all of them, or on a return to Home what is new. */
export const homeFocusGetPop = createAppAsyncThunk(
  'ActivityPop/homeFocusGetPop',
  async ({ type }: { type?: 'focus' } | undefined = {}, { dispatch, getState }) => {
    const { currentActivityStatus, homeFetching, localPopGroup } = getState().activityPop
    if (!currentActivityStatus) return
    const messages = await askCenter('bubble/status', bubbleMessages, { position: 'Badge' }).catch(noAnswer)
    if (!messages) return
    dispatch(setLocalPopGroup(messages))

    const isKnown = (remindType: number) => localPopGroup.some(message => message.remindType === remindType)
    const wanted =
      type === 'focus' || homeFetching
        ? [
            ...messages.filter(({ remindType }) => remindType === ALWAYS),
            ...messages.filter(({ remindType }) => !isKnown(remindType)),
          ]
        : messages
    for (const message of wanted) {
      dispatch(setPopDetailGroup(message))
      await sleep(SHOWN)
      dispatch(setPopDetailGroup({}))
      await sleep(PAUSE)
    }
  },
)
