import { appForEachTest } from '@/actions/appOnServices.fake'
import { clearPopInfo, setCurrentSourceFrom, setNeedFirstPop } from '@/store/activityPop'
import { rootStore } from '@/store/rootStore'
import { setTrackData } from '@/store/track'
import { sleep } from '@/utils/sleep'
import { checkActivityStatus, goToClickDot, showActivityPop } from './activityPop'

const PATH = '/kelpa/v1/activitycenter/fission'

const app = appForEachTest()

const { dispatch, getState } = rootStore
const pop = () => getState().activityPop
const asked = async (path: string) => (await app.requests(`${PATH}/${path}`)).map(({ query, body }) => body ?? query)

/** Waits until every action that was begun is over. */
async function settled(isDone: () => boolean) {
  for (let tries = 0; tries < 100 && !isDone(); tries++) await sleep(20)
  expect(isDone()).toBe(true)
}

test('a guest is invited once a visit of Home', async () => {
  app.comeBackAs('guest')
  await dispatch(checkActivityStatus())
  expect(pop()).toMatchObject({ currentActivityStatus: true, showActivityPopVisible: false })

  dispatch(setNeedFirstPop(true))
  await dispatch(checkActivityStatus())
  expect(pop()).toMatchObject({ showActivityPopVisible: true, activityPopId: 'firstInvite' })
  await settled(() => pop().rewards.totalReward === '30')
})

test('a new creator is congratulated once, on whichever device', async () => {
  app.comeBackAs('u-new')
  await dispatch(checkActivityStatus())
  expect(pop()).toMatchObject({ showActivityPopVisible: true, activityPopId: 'completeSignUp' })

  dispatch(clearPopInfo())
  await settled(() => 'bio/pop_completeSignUp' in (app.world.accounts['u-new']?.remoteStorage ?? {}))
  await dispatch(checkActivityStatus())
  expect(pop()).toMatchObject({ showActivityPopVisible: false, getCurrentQuestionSatus: 1 })
})

test.each([
  ['TikTok', 2, '2', 'bio'],
  ['Blog', 5, '3', 'retailers'],
])('whose followers come from %s gets the programme for it', async (title, socialTraffic, specialColumn, page) => {
  app.comeBackAs('u-new')
  dispatch(setCurrentSourceFrom({ title, socialTraffic }))
  dispatch(setTrackData([]))
  await dispatch(showActivityPop('goPlatformPop'))
  dispatch(goToClickDot('goPlatformPop'))
  await settled(() => pop().getCurrentQuestionSatus === 0)
  expect(await asked('banner')).toEqual([{ specialColumn }])
  expect(await asked('questionAnswer')).toEqual([{ socialTraffic }])
  expect(getState().track.trackData.map(({ event_info }) => event_info.event_name)).toEqual([
    `newuserprogram_${page}_expose`,
    `newuserprogram_${page}_go_click`,
  ])
})

test('who invites others is asked nothing, and sees the present', async () => {
  app.comeBackAs('u-ana')
  await dispatch(checkActivityStatus())
  expect(await asked('questionStatus')).toEqual([])
  await settled(() => pop().giftPicStatus.directURL === 'Fission')
  expect(pop().showActivityPopVisible).toBe(false)
})

test('without an activity, or without an answer, nothing comes', async () => {
  app.comeBackAs('u-new')
  app.world.referral.runtimeStatus = 5
  await dispatch(checkActivityStatus())
  expect(pop()).toMatchObject({ currentActivityStatus: false, runtimeStatus: 5 })

  app.world.referral.runtimeStatus = 1
  await app.fail({ path: `${PATH}/runtimeActivityStatus`, drop: true })
  await dispatch(checkActivityStatus())
  expect(pop().currentActivityStatus).toBe(false)
})
