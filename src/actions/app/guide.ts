import { readRemoteStorage, writeRemoteStorage } from '@/core/client/remoteStorage'
import { noAnswer } from '@/core/client/requestFailure'
import { trackPageExposure } from '@/core/tracking/track'
import {
  closeGuidePop,
  openGuidePop,
  setDezErrorPop,
  setIsShow,
  setNewGuideData,
  setNoLoginGuidData,
} from '@/store/guide'
import { type AppDispatch, createAppAsyncThunk, type RootState, rootStore } from '@/store/rootStore'
import { isSignedIn } from '@/store/userInfo'
import type { BubbleMarks, GuidePopParams } from '@/types/guide'
import { type BubbleKey, isNoLoginKey } from '@/utils/guideBubbles'
import { guidePopExposure } from '@/utils/guidePops'
import { RequestError } from '@/utils/RequestError'
import { jsonOf, mapOf, maybe, recordOf, text } from '@/utils/read'
import { signedUpBeforeBubbles } from '@/utils/signedUpBeforeBubbles'

const SERVICE = 'bio'
const MARK = 'app_saveGuide_'
const BUBBLE_MARKS = `${MARK}newGuidData`

// Step pop-ups

/** The pop-ups that the screen in front can draw. */
const places: { id: string }[] = []
/** Raised before its screen was there, or after it was left. */
let waiting: GuidePopParams | undefined

/** Tells that a screen draws the pop-up `id` from now on. Returns how to tell that it was left; the pop-up goes with it. */
export function placeGuidePop(id: string) {
  const place = { id }
  places.push(place)
  if (waiting?.guidePopId === id) void rootStore.dispatch(showGuidePop(waiting))

  return () => {
    places.splice(places.indexOf(place), 1)
    if (rootStore.getState().guide.guidePopId === id) rootStore.dispatch(closeGuidePop())
  }
}

/** Accounts from before the help bubbles get step pop-ups in their place. */
export const seesGuidePops = ({ userInfo }: RootState) =>
  isSignedIn(userInfo.loginStatus) && signedUpBeforeBubbles(userInfo.userInfoData.data)

/** Raises a pop-up unless the creator has confirmed it before, on whichever device. */
export const checkGotItStep = createAppAsyncThunk(
  'Guide/checkGotItStep',
  async (popParams: GuidePopParams, { dispatch, getState }) => {
    const { guidePopId } = popParams
    if (getState().guide.dezErrorPop || !seesGuidePops(getState())) return
    if (['createPostTT', 'createPostDEZ', 'createPostUpload'].includes(guidePopId)) {
      await dispatch(showGuidePop(popParams))
      return
    }
    // The tour counts as seen once its last step was confirmed.
    const markedId = guidePopId === 'createPostIG' ? 'createPostUpload' : guidePopId
    await dispatch(getIsGuideShow({ service: SERVICE, key: MARK + markedId, popParams }))
  },
)

/** Without an answer nothing shows: better a pop-up missed than one seen twice. */
export const getIsGuideShow = createAppAsyncThunk(
  'Guide/getIsGuideShow',
  async ({ service, key, popParams }: { service: string; key: string; popParams: GuidePopParams }, { dispatch }) => {
    const mark = await readRemoteStorage(service, key)
    dispatch(setIsShow(mark === undefined))
    await dispatch(showGuidePop(popParams))
  },
)

export const showGuidePop = createAppAsyncThunk(
  'Guide/showGuidePop',
  async (popParams: GuidePopParams, { dispatch, getState }) => {
    const { isShow, showGuidePopVisible } = getState().guide
    if (showGuidePopVisible || !isShow || !seesGuidePops(getState())) return
    const hasPlace = places.some(({ id }) => id === popParams.guidePopId)
    waiting = hasPlace ? undefined : popParams
    if (!hasPlace) return
    dispatch(openGuidePop(popParams))
    trackPageExposure(dispatch, guidePopExposure(popParams))
  },
)

/** The first three steps of the post-source tour leave no mark. */
export const saveGotItStep = createAppAsyncThunk(
  'Guide/saveGotItStep',
  async (_: undefined, { dispatch, getState }) => {
    const { guidePopId } = getState().guide
    if (['createPostIG', 'createPostTT', 'createPostDEZ'].includes(guidePopId)) return
    await dispatch(setIsGuideShow({ service: SERVICE, parma: { key: MARK + guidePopId, value: 'true' } }))
  },
)

export const setIsGuideShow = createAppAsyncThunk(
  'Guide/setIsGuideShow',
  async ({ service, parma }: { service: string; parma: { key: string; value: string } }) => {
    await writeRemoteStorage(service, parma.key, parma.value)
  },
)

export const clearPopInfo = createAppAsyncThunk('Guide/clearPopInfo', async (_: undefined, { dispatch }) => {
  dispatch(closeGuidePop())
})

export const checkDezPop = createAppAsyncThunk('Guide/checkDezPop', async (open: boolean, { dispatch }) => {
  dispatch(setDezErrorPop(open))
})

// Help bubbles

const bubbleMarks = jsonOf(maybe<BubbleMarks>(mapOf(recordOf({ status: maybe(text) }))))

export const isBubbleDone = (marks: BubbleMarks | undefined, key: string) => marks?.[key]?.status === 'done'

/** Marks a bubble as done. Touch handlers and header items call it without a screen. */
export const setNewGuidData = (key: BubbleKey) => void rootStore.dispatch(setBubbleIsGuideShow({ key }))

let sending: Promise<void> | undefined

/** Done when the account knows the last closed bubble, or can't be told. */
export const bubblesSent = () => sending?.catch(noAnswer)

/** Loads the account's marks. */
export const getBubbleIsGuideShow = createAppAsyncThunk('Guide/getBubbleIsGuideShow', (_: undefined, { dispatch }) =>
  dispatch(joinBubbleMarks),
)

export const setBubbleIsGuideShow = createAppAsyncThunk(
  'Guide/setBubbleIsGuideShow',
  async ({ key }: { key: BubbleKey }, { dispatch, getState }) => {
    const { guide, userInfo } = getState()
    const done = { [key]: { status: 'done' } }
    if (isSignedIn(userInfo.loginStatus)) {
      if (isBubbleDone(guide.newGuidData, key)) return
      dispatch(setNewGuideData({ ...guide.newGuidData, ...done }))
      sending = dispatch(joinBubbleMarks)
      await sending
    } else if (isNoLoginKey(key)) {
      dispatch(setNoLoginGuidData({ ...guide.noLoginGuidData, ...done }))
    }
  },
)

/**
 * Brings the marks of this device and those of the account together, and tells the account what it lacked.
 * Its record is read anew each time, so that no mark of another device is overwritten.
 * Marks that a failure leaves on this device join with the next one.
 */
const joinBubbleMarks = async (dispatch: AppDispatch, getState: () => RootState) => {
  const account = bubbleMarks((await readRemoteStorage(SERVICE, BUBBLE_MARKS)) ?? '{}')
  if (!account) throw new RequestError('The marks of the help bubbles came damaged')
  const { newGuidData, noLoginGuidData } = getState().guide
  const marks = { ...account, ...newGuidData, ...noLoginGuidData }
  dispatch(setNewGuideData(marks))
  if (Object.keys(marks).every(key => isBubbleDone(account, key))) return
  await writeRemoteStorage(SERVICE, BUBBLE_MARKS, JSON.stringify(marks))
}
