import { type AskOptions, loadList, loadMore, type PagedList } from '@/actions/loadList'
import { noAnswer, requestFailure } from '@/core/client/requestFailure'
import { showMention } from '@/core/messages/showMention'
import { StorageUtil } from '@/core/storage/StorageUtil'
import {
  setApprenticeInfo,
  setApprenticeTaskListInfo,
  setApprenticeTaskListInfoHasMore,
  setCountdown,
  setEarlyTermination,
  setExpiredActivityReward,
  setFetchingApprenticeTaskListInfo,
  setFetchingFissionInfo,
  setFissionAid,
  setFissionDesc,
  setFissionInfo,
  setHasRewardClaim,
  setRuntimeStatus,
  setTerminationActivityDesc,
} from '@/store/fission'
import { type AppDispatch, createAppAsyncThunk, type RootState } from '@/store/rootStore'
import type { Id } from '@/types/common'
import type { InviteePage } from '@/types/referral'
import { getUserStatus, RUNTIME_STATUS } from '@/types/referralCodes'
import {
  currentActivity,
  expiredActivity,
  inviteePage,
  referralUser,
  runtimeActivity,
  taskList,
  taskStatusToast,
} from '@/utils/answers/referral'
import { sleep } from '@/utils/sleep'
import { askActivity } from './activityCenter'
import { getQuestionStatus } from './activityPop'

const { RUNNING, NO_ACT, WILL_START, HAS_FINISHED, HAS_FINISHED_NORMAL } = RUNTIME_STATUS
const NOT_RUNNING: number[] = [WILL_START, HAS_FINISHED, HAS_FINISHED_NORMAL]

const SECOND = 1000
const INVITEES_PER_PAGE = 10
/** The sign of the last message about a task that this device has shown. */
const SHOWN_NEWS = 'FISSION_UNIQUESIGN'

type FissionState = RootState['fission']
const isOpening = (fission: FissionState) => fission.fetchingFissionInfo

/** What is on screen stays when it can't be loaded again; without anything to show the screen offers to try again. */
const keepOrCutOff =
  (error: unknown, hasNothing = isOpening) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    if (requestFailure(error).isCanceled || !hasNothing(getState().fission)) return
    dispatch(setCountdown(-1))
    dispatch(setRuntimeStatus(0))
    dispatch(setFetchingFissionInfo(false))
  }

/** Loads all that the referral screen shows, one step after another. */
export const getRuntimeActivityStatus = createAppAsyncThunk(
  'Fission/getRuntimeActivityStatus',
  async (_: undefined, { dispatch }) => {
    const ask = () => askActivity('runtimeActivityStatus', runtimeActivity)
    async function load() {
      let { runtimeStatus, countdown } = await ask()
      if (runtimeStatus === WILL_START && !countdown) {
        // It begins at this moment.
        await sleep(SECOND)
        ;({ runtimeStatus, countdown } = await ask())
      }
      dispatch(setCountdown(countdown))
      dispatch(setRuntimeStatus(runtimeStatus))
      if (runtimeStatus === NO_ACT) return
      if (runtimeStatus === RUNNING) void dispatch(getQuestionStatus())
      await Promise.all([
        dispatch(getFissionInfo()),
        NOT_RUNNING.includes(runtimeStatus) && dispatch(getEarlyTerminationActivity()),
      ])
    }
    dispatch(setFetchingFissionInfo(true))
    await load().catch(error => dispatch(keepOrCutOff(error)))
  },
)

/** Loads what part the creator takes in the campaign, and then all that belongs to it. */
export const getFissionInfo = createAppAsyncThunk(
  'Fission/getFissionInfo',
  async (_: undefined, { dispatch, getState }) => {
    const { runtimeStatus } = getState().fission
    async function load() {
      const query = { userActivityStatus: getUserStatus(runtimeStatus) }
      dispatch(setFissionInfo(await askActivity('user', referralUser, query)))
      if (runtimeStatus === RUNNING) await Promise.all([dispatch(getCurrentActivity()), dispatch(getTaskStatusToast())])
      else dispatch(setFetchingFissionInfo(false))
    }
    await load().catch(error => dispatch(keepOrCutOff(error)))
  },
)

/** The screen shows once this is there; the tasks may follow. */
const getCurrentActivity = createAppAsyncThunk(
  'Fission/getCurrentActivity',
  async (_: undefined, { dispatch, getState }) => {
    const { master } = getState().fission.fissionInfo
    const invitees = master && dispatch(getApprenticeTaskListInfo())
    async function load() {
      const { activity, ...current } = await askActivity('currentActivity', currentActivity, { type: 1 })
      const tasks = invitees || dispatch(getApprenticeInfo({ aid: activity.aid }))
      dispatch(setFissionAid(activity.aid))
      dispatch(setFissionDesc(activity))
      dispatch(setExpiredActivityReward(current.pastActivityReward))
      dispatch(setEarlyTermination(current.earlyTermination))
      dispatch(setFetchingFissionInfo(false))
      await tasks
    }
    await load().catch(error => dispatch(keepOrCutOff(error)))
  },
)

/** Loads which campaign the reward journal is asked about. */
export const getCurrentActivityAid = createAppAsyncThunk(
  'Fission/getCurrentActivityAid',
  async (_: undefined, { dispatch }) => {
    await askActivity('currentActivity', currentActivity)
      .then(({ activity }) => dispatch(setFissionAid(activity.aid)))
      .catch(noAnswer)
  },
)

/** Loads the tasks of an invited creator. */
export const getApprenticeInfo = createAppAsyncThunk(
  'Fission/getApprenticeInfo',
  async ({ aid }: { aid: Id }, { dispatch }) => {
    await askActivity('activityTaskList', taskList, { aid })
      .then(tasks => dispatch(setApprenticeInfo(tasks)))
      .catch(error => dispatch(keepOrCutOff(error, ({ apprenticeInfo }) => !apprenticeInfo.taskList)))
  },
)

const invitees: PagedList<InviteePage, number> = {
  name: 'fission/apprenticeTaskListInfo',
  busy: setFetchingApprenticeTaskListInfo,
  busyMore: setFetchingApprenticeTaskListInfo,
  store({ taskDetailList: rows, pagination: { total }, hasRewardClaim }) {
    const isComplete = rows.length % INVITEES_PER_PAGE > 0 || rows.length >= (total ?? Number.POSITIVE_INFINITY)
    return [
      setApprenticeTaskListInfo(rows),
      setApprenticeTaskListInfoHasMore(rows.length > 0 && !isComplete),
      setHasRewardClaim(hasRewardClaim),
    ]
  },
  next: ({ fission: { apprenticeTaskListInfo, apprenticeTaskListInfoHasMore } }) =>
    apprenticeTaskListInfoHasMore && apprenticeTaskListInfo.length / INVITEES_PER_PAGE + 1,
  join: ({ fission }, page) => ({
    ...page,
    taskDetailList: [...fission.apprenticeTaskListInfo, ...page.taskDetailList],
  }),
}

/** Loads the newest creators whom an inviter has brought: again as many as she has scrolled to. */
export const getApprenticeTaskListInfo = createAppAsyncThunk(
  'Fission/getApprenticeTaskListInfo',
  ({ aid }: { aid?: Id } | undefined = {}, { dispatch, getState }) => {
    const pages = Math.ceil(getState().fission.apprenticeTaskListInfo.length / INVITEES_PER_PAGE) || 1
    const ask = (page = 1, options?: AskOptions) => {
      const count = INVITEES_PER_PAGE * (page > 1 ? 1 : pages)
      const query = { aid: page > 1 ? getState().fission.fissionDesc.aid : aid, page, count, ...options }
      return askActivity('apprenticeTaskDetailList', inviteePage, query)
    }
    return dispatch(loadList(invitees, ask))
  },
)

export const getMoreInvitees = () => loadMore(invitees)

/** Loads how the last campaign ended, and what is left to claim of it. */
export const getEarlyTerminationActivity = createAppAsyncThunk(
  'Fission/getEarlyTerminationActivity',
  async (_: undefined, { dispatch }) => {
    await askActivity('expiredActivity', expiredActivity, { type: 1 })
      .then(({ activity, pastActivityReward }) => {
        dispatch(setTerminationActivityDesc(activity.describe))
        dispatch(setExpiredActivityReward(pastActivityReward))
      })
      .catch(noAnswer)
  },
)

/** Shows what is new about a task, once on each device. */
const getTaskStatusToast = createAppAsyncThunk('Fission/getTaskStatusToast', async (_: undefined, { dispatch }) => {
  const news = await askActivity('taskStatusToast', taskStatusToast, { type: 0 }).catch(noAnswer)
  if (!news?.hasToast || news.uniqueSign === (await StorageUtil.get(SHOWN_NEWS))) return
  void StorageUtil.update(SHOWN_NEWS, news.uniqueSign)
  void dispatch(showMention({ mentionText: news.msg, mentionId: 'taskStatus', duration: 2500 }))
})
