import { renderHook } from '@testing-library/react-native'
import { uploadFile } from '@/core/client/uploadFile'
import { useUploads } from './useUploads'

jest.mock('@/core/client/uploadFile', () => ({ uploadFile: jest.fn() }))

test('a picture that was still being cut when its screen was left is not sent', () => {
  const { result, unmount } = renderHook(useUploads)
  unmount()
  void result.current({ path: 'late.png', type: 'image/png' })
  expect(jest.mocked(uploadFile).mock.lastCall?.[0].signal?.aborted).toBe(true)
})
