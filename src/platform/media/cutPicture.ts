import { ImageManipulator, SaveFormat } from 'expo-image-manipulator'
import { type CutPicture, LONGEST, QUALITY } from './cutPicture.types'

export const cutPicture: CutPicture = async (uri, part, longest = LONGEST) => {
  const whole = await ImageManipulator.manipulate(uri).renderAsync()
  const width = Math.max(1, Math.floor(part.width * whole.width))
  const height = Math.max(1, Math.floor(part.height * whole.height))
  const cut = ImageManipulator.manipulate(whole).crop({
    originX: Math.floor(part.x * whole.width),
    originY: Math.floor(part.y * whole.height),
    width,
    height,
  })
  const shrink = longest / Math.max(width, height)
  if (shrink < 1) cut.resize({ width: Math.round(width * shrink), height: Math.round(height * shrink) })

  // Only a PNG can be transparent.
  const format = /\.png$/i.test(uri) ? SaveFormat.PNG : SaveFormat.JPEG
  return (await (await cut.renderAsync()).saveAsync({ format, compress: QUALITY })).uri
}
