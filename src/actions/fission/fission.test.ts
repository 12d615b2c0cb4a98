import { Alert } from 'react-native'
import { cleanUserData } from '@/actions/account/forgetCreator'
import { appForEachTest } from '@/actions/appOnServices.fake'
import { OFFLINEDESC } from '@/core/messages/OFFLINEDESC'
import { StorageUtil } from '@/core/storage/StorageUtil'
import { cleanFissionData } from '@/store/fission'
import { setMentionText } from '@/store/mention'
import { rootStore } from '@/store/rootStore'
import type { ReferralState } from '../../../server/world'
import { setReceiveAllReward, setReceiveReward } from './claims'
import { getFissionInfo, getMoreInvitees, getRuntimeActivityStatus } from './fission'
import { setInviteCode, toBeAnInviter } from './joining'
import { getRenticeTaskDetailList, getRenticeTaskDetailListLoadMore } from './reward'

const PATH = '/kelpa/v1/activitycenter/fission'

const app = appForEachTest('u-ana')

const { dispatch, getState } = rootStore
const fission = () => getState().fission
const records = (id: string) => app.world.accounts[id]?.referral as ReferralState
const asked = async (path: string) => (await app.requests(`${PATH}/${path}`)).map(({ query }) => query)

const open = () => dispatch(getRuntimeActivityStatus())

test('an inviter sees the campaign and, page by page, whom she has brought', async () => {
  await open()
  expect(fission()).toMatchObject({
    fissionAid: 'referral-1',
    fissionDesc: { aid: 'referral-1' },
    hasRewardClaim: true,
  })

  await app.fail({ path: `${PATH}/apprenticeTaskDetailList`, drop: true })
  await dispatch(getMoreInvitees())
  expect(fission().apprenticeTaskListInfo).toHaveLength(10)
  await dispatch(getMoreInvitees())
  await dispatch(getMoreInvitees())
  expect(fission().apprenticeTaskListInfo).toHaveLength(11)
  expect(await asked('apprenticeTaskDetailList')).toEqual([
    { page: '1', count: '10' },
    { aid: 'referral-1', page: '2', count: '10' },
    { aid: 'referral-1', page: '2', count: '10' },
  ])
})

test.each([
  [1, '0', ['currentActivity']],
  [2, '1', ['expiredActivity']],
  [3, '2', ['expiredActivity']],
  [4, '1', ['expiredActivity']],
  [0, '0', []],
])('in status %d the creator is asked for with %s, and then %j', async (runtimeStatus, userActivityStatus, then) => {
  app.world.referral.runtimeStatus = runtimeStatus
  await open()
  expect(await asked('user')).toEqual([{ userActivityStatus }])
  for (const path of ['currentActivity', 'expiredActivity']) {
    expect(await asked(path)).toHaveLength(then.includes(path as never) ? 1 : 0)
  }
})

test('without a campaign nothing more is asked for, and the screen keeps its loading sign until it has closed', async () => {
  app.world.referral.runtimeStatus = 5
  await dispatch(getRuntimeActivityStatus())
  expect(fission()).toMatchObject({ runtimeStatus: 5, fetchingFissionInfo: true })
  expect(await asked('user')).toEqual([])
})

test('a campaign that begins at this moment has begun when the screen shows', async () => {
  Object.assign(app.world.referral, { runtimeStatus: 2, countdown: 0 })
  const opening = open()
  while (!(await asked('runtimeActivityStatus')).length);
  app.world.referral.runtimeStatus = 1
  await opening
  expect(fission()).toMatchObject({ runtimeStatus: 1, fissionDesc: { aid: 'referral-1' } })
})

test.each([
  ['u-ana', 'runtimeActivityStatus'],
  ['u-ana', 'user'],
  ['u-ana', 'currentActivity'],
  ['u-new', 'activityTaskList'],
] as const)(
  '%s learns that she is cut off from "%s" when the screen opens; later what she has stays',
  async (who, path) => {
    const cutOff = { path: `${PATH}/${path}`, drop: true }
    app.comeBackAs(who)
    await app.fail(cutOff)
    await open()
    expect(fission()).toMatchObject({ runtimeStatus: 0, countdown: -1, fetchingFissionInfo: false })

    await open()
    const held = fission()
    expect(held.runtimeStatus).toBe(1)
    await app.fail(cutOff)
    await dispatch(getFissionInfo())
    expect(fission()).toEqual(held)
  },
)

test('an inviter keeps her place when she claims, also when the list can’t be loaded again', async () => {
  await open()
  await dispatch(getMoreInvitees())
  await app.fail({ path: `${PATH}/apprenticeTaskDetailList`, status: 503, times: 2 })
  await dispatch(setReceiveAllReward(2))
  expect(fission()).toMatchObject({ apprenticeTaskListInfo: { length: 11 }, hasRewardClaim: true })
  await dispatch(setReceiveAllReward(2))
  expect(fission()).toMatchObject({ apprenticeTaskListInfo: { length: 11 }, hasRewardClaim: false })
})

test('a load that a newer one replaced changes nothing', async () => {
  await app.fail({ path: `${PATH}/user`, delayMs: 300 })
  const replaced = dispatch(getFissionInfo())
  while (!(await asked('user')).length);
  const newest = dispatch(getFissionInfo())
  await replaced
  expect(fission().fissionInfo).toEqual({})
  await newest
  expect(fission().fissionInfo.master).toBe(true)
})

test('a claim shows its cents, counts from the old balance and is sent once', async () => {
  await open()
  const [, zoe] = fission().apprenticeTaskListInfo
  const reward = { taskRecordID: zoe?.taskList[0]?.taskRecordID ?? '', reward: '2.00' }
  await Promise.all([dispatch(setReceiveReward(reward)), dispatch(setReceiveReward(reward))])
  expect(await asked('receiveReward')).toHaveLength(1)
  expect(fission()).toMatchObject({
    showRewards: { showToast: true, showSlide: true },
    increaseReward: '2.00',
    lastRewards: 12.5,
    fissionInfo: { masterInfo: { cashRewards: '14.50' } },
    hasRewardClaim: false,
  })

  records('u-ana').pastReward = '2.90'
  await dispatch(setReceiveAllReward(1))
  expect(fission()).toMatchObject({
    showRewards: { showToast: true, showSlide: false },
    increaseReward: '2.90',
    expiredActivityReward: { hasReward: false },
  })
})

test.each([
  ['a refusal', { status: 200, body: { code: 7, msg: 'Over' } }],
  ['a lost connection', { drop: true }],
])('%s leaves a claim as it was, and it can be made again', async (_, fault) => {
  await open()
  await app.fail({ path: `${PATH}/batchReceiveReward`, ...fault })
  await dispatch(setReceiveAllReward(2))
  expect(fission().showRewards.showToast).toBe(false)
  await dispatch(setReceiveAllReward(2))
  expect(fission().showRewards.showToast).toBe(true)
  await dispatch(setReceiveAllReward(2)) // nothing is left
  expect(fission()).toMatchObject({
    increaseReward: '2.00',
    fissionInfo: { masterInfo: { cashRewards: '14.50' } },
  })
})

test('after a campaign has ended, a claim of what was left raises the total too', async () => {
  app.world.referral.runtimeStatus = 3
  await open()
  await dispatch(setReceiveAllReward(1))
  // 12.00 of an earlier campaign, and 2.00 that nobody had claimed of this one
  expect(fission()).toMatchObject({
    increaseReward: '14.00',
    fissionInfo: { masterInfo: { cashRewards: '26.50' } },
    expiredActivityReward: { hasReward: false },
  })
})

test('the service has the word about an invite code, and who invites others gets their page', async () => {
  app.comeBackAs('u-new')
  await open()
  await dispatch(setInviteCode({ inviteCode: 'nobody' }))
  expect(getState().mention.mentionText).toContain('not exist')
  await dispatch(setInviteCode({ inviteCode: 'KELPA1' }))
  expect(fission().apprenticeInfo.taskList?.[0]?.status).toBe(3)

  await dispatch(toBeAnInviter())
  expect(fission().fissionInfo.master).toBe(true)
})

test.each([
  ['invitecode', () => dispatch(setInviteCode({ inviteCode: 'KELPA1' }))],
  ['becomeMaster', () => dispatch(toBeAnInviter())],
  ['batchReceiveReward', () => dispatch(setReceiveAllReward(2))],
])('%s: a creator hears why it was refused, and that it failed for no known reason', async (path, step) => {
  const alert = jest.spyOn(Alert, 'alert').mockClear().mockImplementation()
  await open()
  const heardAfter = async (fault: object) => {
    dispatch(setMentionText(''))
    await app.fail({ path: `${PATH}/${path}`, ...fault })
    await step()
    return getState().mention.mentionText
  }
  expect(await heardAfter({ status: 400, body: { code: 7, msg: 'Over' } })).toBe('')
  expect(alert.mock.calls.map(([, text]) => text)).toEqual(['Over'])
  expect(await heardAfter({ drop: true })).toBe(OFFLINEDESC.SAVEERROR)
  expect(await heardAfter({ status: 200, body: { code: 7 } })).toBe(OFFLINEDESC.SAVEERROR)
})

test('a code that counted although its answer was lost is off the tasks once it is refused', async () => {
  app.comeBackAs('u-new')
  await open()
  records('u-new').invitedBy = 'u-ana'
  await dispatch(setInviteCode({ inviteCode: 'KELPA1' }))
  expect(getState().mention.mentionText).toContain('already')
  expect(fission().apprenticeInfo.taskList?.[0]?.status).toBe(3)
})

test('news about a task is told once on a device', async () => {
  records('u-ana').news = '<b>Nina</b> has joined.'
  await open()
  expect(getState().mention).toMatchObject({ mentionText: '<b>Nina</b> has joined.', mentionId: 'taskStatus' })
  expect(await StorageUtil.get('FISSION_UNIQUESIGN')).toBe('<b>Nina</b> has joined.')
})

test('the journal of rewards comes in pages, and keeps its rows when a further one fails', async () => {
  await dispatch(getRenticeTaskDetailList())
  expect(getState().reward).toMatchObject({ rewardList: { length: 15 }, rewardListHasMore: true })
  await app.fail({ path: `${PATH}/taskJournalList`, drop: true })
  await dispatch(getRenticeTaskDetailListLoadMore())
  expect(getState().reward).toMatchObject({ rewardList: { length: 15 }, rewardListError: true })
  await dispatch(getRenticeTaskDetailListLoadMore())
  expect(getState().reward).toMatchObject({
    rewardList: { length: 16 },
    rewardListHasMore: false,
    rewardListError: false,
  })
  expect((await asked('taskJournalList')).at(-1)).toEqual({
    aid: 'referral-1',
    userRole: '0',
    returnAll: 'false',
    page: '2',
    count: '15',
    hasMore: 'true',
  })
})

test('nothing of the programme outlives the account; leaving the screen keeps the campaign', async () => {
  const start = fission()
  await open()
  await dispatch(setReceiveAllReward(2))
  dispatch(cleanFissionData())
  expect(fission()).toMatchObject({ fissionInfo: {}, runtimeStatus: 1, fissionDesc: { aid: 'referral-1' } })
  await dispatch(cleanUserData())
  expect(fission()).toEqual(start)
})
