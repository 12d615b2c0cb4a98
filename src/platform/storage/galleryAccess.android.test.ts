// biome-ignore lint/correctness/useReactNativePlatformComponents: the test of an Android file
import { PermissionsAndroid, Platform } from 'react-native'
import { galleryAccess } from './galleryAccess.android'

test.each([
  [32, 1],
  [33, 0],
])('Android with API level %i asks for the storage permission %i times', async (version, times) => {
  jest.spyOn(Platform, 'Version', 'get').mockReturnValue(version)
  jest.spyOn(PermissionsAndroid, 'check').mockResolvedValue(false)
  const ask = jest.spyOn(PermissionsAndroid, 'request').mockResolvedValue('granted')
  await expect(galleryAccess()).resolves.toBe('granted')
  expect(ask).toHaveBeenCalledTimes(times)
  ask.mockRestore()
})
