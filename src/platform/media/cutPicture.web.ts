import { type CutPicture, LONGEST, QUALITY } from './cutPicture.types'

export const cutPicture: CutPicture = async (uri, part) => {
  const file = await (await fetch(uri)).blob()
  const whole = await createImageBitmap(file)
  const width = part.width * whole.width
  const height = part.height * whole.height
  const shrink = Math.min(1, LONGEST / Math.max(width, height))

  const canvas = document.createElement('canvas')
  canvas.width = Math.max(1, Math.round(width * shrink))
  canvas.height = Math.max(1, Math.round(height * shrink))
  canvas
    .getContext('2d')
    ?.drawImage(whole, part.x * whole.width, part.y * whole.height, width, height, 0, 0, canvas.width, canvas.height)
  whole.close()

  // Only a PNG can be transparent.
  const type = file.type === 'image/png' ? file.type : 'image/jpeg'
  const cut = await new Promise<Blob | null>(resolve => canvas.toBlob(resolve, type, QUALITY))
  if (!cut) throw new Error('This browser could not write the picture.')
  return URL.createObjectURL(cut)
}
