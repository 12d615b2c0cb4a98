import { ImageManipulator } from 'expo-image-manipulator'
import { cutPicture } from './cutPicture'

const saveAsync = jest.fn(async (_: object) => ({ uri: '' }))
jest.mock('expo-image-manipulator', () => ({
  SaveFormat: { PNG: 'png', JPEG: 'jpeg' },
  ImageManipulator: { manipulate: jest.fn() },
}))

test.each([
  ['logo.webp', 'png'],
  ['logo.PNG', 'png'],
  ['photo.jpeg', 'jpeg'],
  ['photo.heic', 'jpeg'],
])('what is transparent stays so: %s is cut into a %s', async (name, format) => {
  const picture = { width: 1, height: 1, crop() {}, release() {}, saveAsync, renderAsync: async () => picture }
  jest.mocked(ImageManipulator.manipulate).mockReturnValue(picture as never)
  await cutPicture(`file:///cache/${name}`, { x: 0, y: 0, width: 1, height: 1 })
  expect(saveAsync.mock.lastCall?.[0]).toMatchObject({ format })
})
