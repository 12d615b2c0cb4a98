import { readRemoteStorage, writeRemoteStorage } from '@/core/client/remoteStorage'
import { noAnswer } from '@/core/client/requestFailure'
import { trackClick, trackPageExposure } from '@/core/tracking/track'
import {
  setActivityMaster,
  setActivityPopId,
  setClickFromStatus,
  setCompleteSignUpPop,
  setCurrentActivityStatus,
  setGetCurrentQuestionSatus,
  setQuestionDetail,
  setRewards,
  setRuntimeStatus,
  setShowActivityPopVisible,
} from '@/store/activityPop'
import { type AppDispatch, createAppAsyncThunk, type RootState } from '@/store/rootStore'
import { isSignedIn, LOGIN_STATUS } from '@/store/userInfo'
import type { PopId } from '@/types/activityPop'
import { getUserStatus, QUESTIONS_STATUS, RUNTIME_STATUS, SPECIAL_COLUMN } from '@/types/referralCodes'
import { activityMaster, programRewards, question, questionStatus } from '@/utils/answers/newUserProgram'
import { runtimeActivity, verdict } from '@/utils/answers/referral'
import { sleep } from '@/utils/sleep'
import { getSpecialColumn } from '@/utils/trafficSources'
import { askActivity, tellActivity } from './activityCenter'
import { getGiftPic, homeFocusGetPop } from './giftBubble'

const { RUNNING, WILL_START, HAS_FINISHED, HAS_FINISHED_NORMAL } = RUNTIME_STATUS
const ACTIVITY: number[] = [RUNNING, WILL_START, HAS_FINISHED, HAS_FINISHED_NORMAL]

/** Set once the account has been congratulated, on whichever device. */
const CONGRATULATED = ['bio', 'pop_completeSignUp'] as const

const QUESTION_PAUSE = 5000

/** Looks whether there is an activity, and what it has for the creator. */
export const checkActivityStatus = createAppAsyncThunk(
  'ActivityPop/checkActivityStatus',
  async (_: undefined, { dispatch, getState }) => {
    if (getState().userInfo.loginStatus === LOGIN_STATUS.NONE) return
    const answer = await askActivity('runtimeActivityStatus', runtimeActivity).catch(noAnswer)
    if (answer) dispatch(setRuntimeStatus(answer.runtimeStatus))
    const hasActivity = answer !== undefined && ACTIVITY.includes(answer.runtimeStatus)
    dispatch(setCurrentActivityStatus(hasActivity))
    if (!hasActivity) return
    dispatch(setClickFromStatus(false))
    await dispatch(getMaster(answer.runtimeStatus))
  },
)

/** Invites guests; of a creator it learns whether they invite others themselves. */
const getMaster = createAppAsyncThunk(
  'ActivityPop/getMaster',
  async (runtimeStatus: number, { dispatch, getState }) => {
    const { userInfo, activityPop } = getState()
    if (!isSignedIn(userInfo.loginStatus)) {
      if (runtimeStatus === RUNNING && !activityPop.homeFetching) void dispatch(showActivityPop('firstInvite'))
      dispatch(setGetCurrentQuestionSatus(QUESTIONS_STATUS.DONE))
      return
    }
    const query = { userActivityStatus: getUserStatus(runtimeStatus) }
    const user = await askActivity('user', activityMaster, query).catch(noAnswer)
    if (user) dispatch(setActivityMaster(user.master))
    if (isSignedIn(getState().userInfo.loginStatus)) await dispatch(getQuestionStatus())
  },
)

/** Learns whether the creator still has to say where their followers come from, and what goes with it. */
export const getQuestionStatus = createAppAsyncThunk(
  'ActivityPop/getQuestionStatus',
  async (_: undefined, { dispatch, getState }) => {
    if (!getState().activityPop.activityMaster) {
      const status = await askActivity('questionStatus', questionStatus).catch(noAnswer)
      if (status) dispatch(setGetCurrentQuestionSatus(status.needAnswer))
    }
    void dispatch(getGiftPic())
    void dispatch(homeFocusGetPop())
    if (!getState().activityPop.homeFetching) await dispatch(getIsActivityShow())
  },
)

/** Congratulates a new creator once. */
const getIsActivityShow = createAppAsyncThunk(
  'ActivityPop/getIsActivityShow',
  async (_: undefined, { dispatch, getState }) => {
    await readRemoteStorage(...CONGRATULATED)
      .then(mark => dispatch(setCompleteSignUpPop(mark === undefined)))
      .catch(noAnswer)
    const { activityMaster, getCurrentQuestionSatus, completeSignUpPop, runtimeStatus } = getState().activityPop
    const isAsked = !activityMaster && getCurrentQuestionSatus === QUESTIONS_STATUS.UNDONE
    if (isAsked && completeSignUpPop && runtimeStatus === RUNNING) void dispatch(showActivityPop('completeSignUp'))
  },
)

/** Opens a pop-up at once; its figures or choices follow. */
export const showActivityPop = createAppAsyncThunk(
  'ActivityPop/showActivityPop',
  async (id: PopId, { dispatch, getState }) => {
    void dispatch(id === 'goQuestionsPop' ? getQuestionDetail() : getRewards())
    if (id === 'goPlatformPop') void dispatch(postQuestionDetail())
    if (id === 'firstInvite' && !getState().activityPop.needFirstPop) return
    if (id === 'completeSignUp') void writeRemoteStorage(...CONGRATULATED, 'true').catch(noAnswer)
    dispatch(setShowActivityPopVisible(true))
    dispatch(setActivityPopId(id))
    const [page, shown] = dispatch(eventWords(id))
    trackPageExposure(dispatch, {
      eventName: `newuserprogram_${page}_${shown}`,
      spmCurr: `vavorudi.newuserprogram_${page}.popup`,
    })
  },
)

/** Reports the main button of a pop-up. */
export const goToClickDot = (id: PopId) => (dispatch: AppDispatch, getState: () => RootState) => {
  const [page, , button] = dispatch(eventWords(id))
  const { title } = getState().activityPop.currentSourceFrom
  trackClick(dispatch, {
    eventName: `newuserprogram_${page}_${button}_click`,
    spmCurr: `vavorudi.newuserprogram_${page}.${button}_btn`,
    eventData: id === 'goQuestionsPop' ? { social_traffic_source: title } : undefined,
  })
}

/** What the tracking service calls a pop-up, its opening and its button. */
const eventWords = (id: PopId) => (_: AppDispatch, getState: () => RootState) => {
  const isForBio = getSpecialColumn(getState().activityPop.currentSourceFrom.title)
  return {
    firstInvite: ['signupinvite', 'expo', 'gotosignup'],
    completeSignUp: ['newuserinvite', 'expose', 'continue'],
    goQuestionsPop: ['question', 'expose', 'continue'],
    goPlatformPop: [isForBio ? 'bio' : 'retailers', 'expose', 'go'],
  }[id]
}

const getRewards = createAppAsyncThunk('ActivityPop/getRewards', async (_: undefined, { dispatch, getState }) => {
  const isForBio = getSpecialColumn(getState().activityPop.currentSourceFrom.title)
  const specialColumn = isForBio ? SPECIAL_COLUMN.Bio : SPECIAL_COLUMN.Links
  const rewards = await askActivity('banner', programRewards, { specialColumn }).catch(noAnswer)
  if (rewards) dispatch(setRewards(rewards))
})

/** Loads the choices of the question; without an answer again and again, as long as the pop-up waits for them. */
const getQuestionDetail = createAppAsyncThunk(
  'ActivityPop/getQuestionDetail',
  async (_: undefined, { dispatch, getState }) => {
    for (let quiet = false; ; quiet = true) {
      const asked = await askActivity('question', question, { quiet }).catch(noAnswer)
      if (asked) return void dispatch(setQuestionDetail(asked.items))
      await sleep(QUESTION_PAUSE)
      const { activityPopId, questionDetail } = getState().activityPop
      if (activityPopId !== 'goQuestionsPop' || questionDetail.length) return
    }
  },
)

/** Tells where the creator's followers come from. */
const postQuestionDetail = createAppAsyncThunk(
  'ActivityPop/postQuestionDetail',
  async (_: undefined, { dispatch, getState }) => {
    const { socialTraffic } = getState().activityPop.currentSourceFrom
    await tellActivity('questionAnswer', verdict, { socialTraffic }).catch(noAnswer)
    await dispatch(getQuestionStatus())
  },
)
