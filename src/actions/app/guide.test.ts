import { _get, _post } from '@/core/client/client'
import { trackPageExposure } from '@/core/tracking/track'
import { guideSlice, setNewGuideData, setNoLoginGuidData } from '@/store/guide'
import { type RootState, rootStore } from '@/store/rootStore'
import { setLoginStatus, setUserInfo } from '@/store/userInfo'
import type { UserRecord } from '@/types/account'
import { GUIDE_POPS } from '@/utils/guidePops'
import { RequestError } from '@/utils/RequestError'
import {
  checkDezPop,
  checkGotItStep,
  clearPopInfo,
  getBubbleIsGuideShow,
  placeGuidePop,
  saveGotItStep,
  setBubbleIsGuideShow,
} from './guide'

jest.mock('@/core/client/client')
jest.mock('@/core/tracking/track')

const { dispatch } = rootStore
const guide = () => rootStore.getState().guide

/** How the screen in front takes its pop-ups away, by their ids. */
let leave: (() => void)[]
/** What the server keeps for the account, by key. */
let stored: Record<string, string>
const storedMarks = () => Object.keys(JSON.parse(stored.app_saveGuide_newGuidData ?? '{}'))

function signIn(signUpUtc: string | undefined, status: RootState['userInfo']['loginStatus'] = 'USERNAME_SIGN_IN') {
  dispatch(setLoginStatus(status))
  dispatch(setUserInfo({ data: { signUpUtc, activityUtc: '1000' } as UserRecord }))
}

beforeEach(async () => {
  stored = {}
  jest.clearAllMocks()
  jest.mocked(_get).mockImplementation(async ({ apiUrl }) => {
    const value = stored[apiUrl.split('/').pop() ?? '']
    if (value === undefined) throw { isAxiosError: true, response: { status: 404, data: { code: 5 } } }
    return { value } as never
  })
  jest.mocked(_post).mockImplementation(async ({ key, value }) => {
    stored[String(key)] = String(value)
    return {} as never
  })
  dispatch(setNewGuideData({}))
  dispatch(setNoLoginGuidData({}))
  await dispatch(checkDezPop(false))
  await dispatch(clearPopInfo())
  signIn('999')
  leave = Object.keys(GUIDE_POPS).map(placeGuidePop)
})
afterEach(() => {
  for (const take of leave) take()
})

test('a pop-up opens only while its screen is there to draw it', async () => {
  for (const take of leave.splice(0)) take()
  await dispatch(checkGotItStep(GUIDE_POPS.createShop))
  expect(guide().showGuidePopVisible).toBe(false)

  const leaveShop = placeGuidePop('createShop') // the screen has come, or come back
  expect(guide().guidePopId).toBe('createShop')
  leaveShop()
  expect(guide().showGuidePopVisible).toBe(false)
})

test('a confirmed pop-up is never raised again, on any device', async () => {
  await dispatch(checkGotItStep(GUIDE_POPS.createShop))
  expect(guide()).toMatchObject({ showGuidePopVisible: true, guidePopId: 'createShop' })
  expect(trackPageExposure).toHaveBeenCalledTimes(1)

  await dispatch(saveGotItStep())
  await dispatch(clearPopInfo())
  dispatch(guideSlice.actions.setIsShow(true))
  await dispatch(checkGotItStep(GUIDE_POPS.createShop))
  expect(guide().showGuidePopVisible).toBe(false)
})

test('a pop-up whose mark cannot be read stays away', async () => {
  dispatch(guideSlice.actions.setIsShow(true))
  jest.mocked(_get).mockRejectedValue(new RequestError('offline'))
  await dispatch(checkGotItStep(GUIDE_POPS.createShop))
  expect(guide().showGuidePopVisible).toBe(false)
})

test.each([
  ['signed up at the same moment', '1000', 'USERNAME_SIGN_IN'],
  ['signed up later', '1001', 'APPLE_SIGN_IN'],
  ['a guest', '999', 'ANONYMOUS'],
] as const)('nothing is raised that would not be drawn: %s', async (_, signUpUtc, status) => {
  signIn(signUpUtc, status)
  await dispatch(checkGotItStep(GUIDE_POPS.createShop))
  expect(guide().showGuidePopVisible).toBe(false)
})

test('the post-source tour counts as seen only after its last step', async () => {
  const { createPostIG, createPostTT, createPostDEZ, createPostUpload } = GUIDE_POPS
  for (const step of [createPostIG, createPostTT, createPostDEZ, createPostUpload]) {
    expect(stored).toEqual({})
    await dispatch(checkGotItStep(step))
    expect(guide().guidePopId).toBe(step.guidePopId)
    await dispatch(saveGotItStep())
    await dispatch(clearPopInfo())
  }
  await dispatch(checkGotItStep(createPostIG))
  expect(guide().showGuidePopVisible).toBe(false)
})

test('a second pop-up is dropped while one is open, and all are while the DEZ alert is', async () => {
  await dispatch(checkGotItStep(GUIDE_POPS.createShop))
  await dispatch(checkGotItStep(GUIDE_POPS.manageProduct))
  expect(guide().guidePopId).toBe('createShop')

  await dispatch(clearPopInfo())
  await dispatch(checkDezPop(true))
  await dispatch(checkGotItStep(GUIDE_POPS.createPostTT))
  expect(guide().showGuidePopVisible).toBe(false)
})

test('a bubble marked here joins the marks of other devices', async () => {
  stored.app_saveGuide_newGuidData = JSON.stringify({ ADDPOST: { status: 'done' } })
  await dispatch(setBubbleIsGuideShow({ key: 'THUMBNAIL' }))
  await dispatch(setBubbleIsGuideShow({ key: 'THUMBNAIL' }))
  expect(storedMarks()).toEqual(['ADDPOST', 'THUMBNAIL'])
  expect(_post).toHaveBeenCalledTimes(1)
})

test.each([
  ['cannot be loaded', () => Promise.reject(new RequestError('offline'))],
  ['come damaged', async () => ({ value: '' })],
])('a mark made while those of the account %s is kept and stored with the next one', async (_, answer) => {
  jest.mocked(_get).mockImplementationOnce(answer as never)
  await dispatch(setBubbleIsGuideShow({ key: 'LOCK' }))
  expect(storedMarks()).toEqual([])
  await dispatch(setBubbleIsGuideShow({ key: 'IG' }))
  expect(storedMarks()).toEqual(['LOCK', 'IG'])
})

test('a visitor marks only the retailer bubbles, which follow into the account', async () => {
  signIn(undefined, 'NONE')
  await dispatch(setBubbleIsGuideShow({ key: 'RETAILERS' }))
  await dispatch(setBubbleIsGuideShow({ key: 'ADDPOST' }))
  expect(stored).toEqual({})

  signIn('1001')
  await dispatch(getBubbleIsGuideShow())
  expect(Object.keys(guide().newGuidData)).toEqual(['RETAILERS'])
  expect(storedMarks()).toEqual(['RETAILERS'])
})
