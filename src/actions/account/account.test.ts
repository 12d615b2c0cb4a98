import { appForEachTest } from '@/actions/appOnServices.fake'
import { rootStore } from '@/store/rootStore'
import { setCurrentRouter } from '@/store/router'
import { changeUser } from '@/store/userInfo'
import { disconnectPaypal, setBioUrl, setFirstName } from './account'
import { getUserInfoData } from './session'
import { getTTAuth } from './socialLogin'

const app = appForEachTest('u-ana')
beforeEach(async () => {
  await rootStore.dispatch(getUserInfoData())
})

const { dispatch, getState } = rootStore

test('what was changed shows, also when the record can’t be loaded again', async () => {
  await app.fail({ path: '/kelpa/v2/who', status: 503, times: 3 })
  dispatch(changeUser({ withdrawalAccount: 'ana@pay.test' }))
  const moves = { moveOn: app.moveOn, route: {} }
  await dispatch(setFirstName({ username: 'Annie', ...moves }))
  await dispatch(setBioUrl({ alias: 'annie', ...moves }))
  await dispatch(disconnectPaypal())
  const { data } = getState().userInfo.userInfoData
  expect(data).toMatchObject({ firstName: 'Annie', alias: 'annie', withdrawalAccount: '' })
})

test('a new name is shown everywhere', async () => {
  const onsuccess = jest.fn()
  const route = { params: { onsuccess } }
  await dispatch(setFirstName({ username: 'Annie', isFirstUpdateName: true, moveOn: app.moveOn, route }))
  expect(app.visited).toEqual(['back'])
  expect(onsuccess).toHaveBeenCalledWith(true)
  await dispatch(getUserInfoData())
  expect(getState().userInfo.userInfoData.data?.firstName).toBe('Annie')
})

test.each([9, '9'])('a page address that is taken (%p) goes back and says so', async code => {
  const onerror = jest.fn()
  const body = { code, message: 'taken' }
  await app.fail({ path: '/kelpa/v2/userinfo/u-ana', method: 'PUT', status: 400, body })
  await dispatch(setBioUrl({ alias: 'nina', moveOn: app.moveOn, route: { params: { onerror } } }))
  expect(app.visited).toEqual(['back'])
  expect(onerror).toHaveBeenCalledWith(expect.objectContaining({ code: 9, message: 'taken' }))
})

test('TikTok counts as connected only when its page says so', async () => {
  const login = { code: 'c', data: '{}', moveOn: app.moveOn }
  dispatch(setCurrentRouter('BioEdit'))
  await app.fail({ path: '/oauth/tiktok/callback', status: 200, body: 'sorry' })
  await dispatch(getTTAuth(login))
  expect(app.visited).toEqual([])
  await app.fail({ path: '/oauth/tiktok/callback', status: 200, body: '<script>var cookies = null || []</script>' })
  await dispatch(getTTAuth(login))
  expect(app.visited).toEqual(['CollectPicture'])
})
