// biome-ignore lint/correctness/useReactNativePlatformComponents: what Android's own dialog answers
import { PermissionsAndroid, Platform } from 'react-native'
import { systemAlert } from '@/platform/system/systemAlert'
import { sleep } from '@/utils/sleep'
import { requestAndroidCAMERAPermissions, requestAndroidImagePermissions } from './androidPermissions'

jest.mock('@/platform/system/askPermission', () => jest.requireActual('@/platform/system/askPermission.android'))
jest.mock('@/platform/system/systemAlert', () => ({ systemAlert: jest.fn() }))

const check = jest.spyOn(PermissionsAndroid, 'check')
const ask = jest.spyOn(PermissionsAndroid, 'request')
const settle = () => sleep(10)

test.each([
  [32, [['android.permission.READ_EXTERNAL_STORAGE']]],
  [33, []],
])('on API level %i the album opens after the questions %j', async (version, questions) => {
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version)
  check.mockResolvedValue(false)
  ask.mockClear().mockResolvedValue('granted')
  const openPicker = jest.fn()

  requestAndroidImagePermissions(openPicker)
  await settle()

  expect(ask.mock.calls).toEqual(questions)
  expect(openPicker).toHaveBeenCalledTimes(1)
})

test('after a refusal for good the next attempts tell the way to the settings', async () => {
  check.mockResolvedValue(false)
  const openCamera = jest.fn()
  const alertsAfter = async (answer: 'denied' | 'never_ask_again') => {
    ask.mockResolvedValue(answer)
    requestAndroidCAMERAPermissions(openCamera)
    await settle()
    return jest.mocked(systemAlert).mock.calls.length
  }

  expect(await alertsAfter('denied')).toBe(0)
  expect(await alertsAfter('never_ask_again')).toBe(0)
  expect(await alertsAfter('never_ask_again')).toBe(1)
  expect(await alertsAfter('denied')).toBe(1)
  expect(await alertsAfter('never_ask_again')).toBe(1)
  expect(openCamera).not.toHaveBeenCalled()
})
