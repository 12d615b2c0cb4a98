import { ImageManipulator, SaveFormat } from 'expo-image-manipulator'
import { type CutPicture, LONGEST, PHOTO, QUALITY } from './cutPicture.types'

export const cutPicture: CutPicture = async (uri, part, longest = LONGEST) => {
  const picture = ImageManipulator.manipulate(uri)
  const whole = await picture.renderAsync()
  const width = Math.max(1, Math.floor(part.width * whole.width))
  const height = Math.max(1, Math.floor(part.height * whole.height))
  picture.crop({
    originX: Math.floor(part.x * whole.width),
    originY: Math.floor(part.y * whole.height),
    width,
    height,
  })
  const shrink = longest / Math.max(width, height)
  if (shrink < 1) picture.resize({ width: Math.round(width * shrink), height: Math.round(height * shrink) })

  const cut = await picture.renderAsync()
  const ending = uri.slice(uri.lastIndexOf('.'))
  const format = PHOTO.test(ending) ? SaveFormat.JPEG : SaveFormat.PNG
  const file = await cut.saveAsync({ format, compress: QUALITY })
  // Unpacked, a photo takes up to 200 MB, which a phone would keep for a while.
  for (const unpacked of [picture, whole, cut]) unpacked.release()
  return file.uri
}
