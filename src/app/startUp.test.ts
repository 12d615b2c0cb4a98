import { StorageUtil } from '@/core/storage/StorageUtil'
import { keyValueStore } from '@/platform/storage/keyValueStore'
import { bridgeEvents } from '@/platform/system/bridgeEvents'
import { onConnectionChange } from '@/platform/system/connection'
import { rootStore } from '@/store/rootStore'
import { startUp } from './startUp'

jest.mock('@/platform/system/appBridge', () => jest.requireActual('@/platform/system/appBridge.web'))
jest.mock('@/platform/typefaces/fonts', () => ({ loadFonts: async () => {} }))
jest.mock('@/platform/system/connection', () => ({ onConnectionChange: jest.fn() }))

beforeAll(async () => {
  jest.useFakeTimers({ doNotFake: ['setImmediate'] })
  await keyValueStore.setMany([
    ['root/post', '{"fetchingPostList":true}'],
    ['root/userInfo', '{"signInJumpTo":"MySaved","userAgent":"of the last start"}'],
    ['root/trackUtil', '{"localTrackDta":{"session_id":"old"}}'],
  ])
  await startUp()
})

test('what was going on when the app was closed is over', () => {
  const { post, userInfo, trackUtil } = rootStore.getState()
  expect(post.fetchingPostList).toBe(false)
  expect(userInfo.signInJumpTo).toBe('')
  expect(trackUtil.localTrackDta).toEqual({})
})

test('the device gets an id, which later starts keep', async () => {
  const id = await StorageUtil.get<string>('deviceId')
  expect(id).toMatch(/^\w{32}$/)
  await startUp()
  expect(await StorageUtil.get('deviceId')).toBe(id)
})

test('the newest push token is kept', async () => {
  bridgeEvents.onFCMToken.raise({ fcmToken: 'first' })
  bridgeEvents.onFCMToken.raise({ fcmToken: 'second' })
  await new Promise(setImmediate)
  expect(await StorageUtil.get('fcmToken')).toBe('second')
})

test('a lost network is told in a toast', () => {
  const report = jest.mocked(onConnectionChange).mock.calls[0]?.[0]
  report?.(true)
  expect(rootStore.getState().mention.mentionVisible).toBe(false)
  report?.(false)
  expect(rootStore.getState().mention).toMatchObject({ mentionText: 'No Internet Connection', mentionId: 'App' })
})
