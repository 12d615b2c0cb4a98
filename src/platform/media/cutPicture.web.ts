import { type CutPicture, LONGEST, PHOTO, QUALITY } from './cutPicture.types'

export const cutPicture: CutPicture = async (uri, part, longest = LONGEST) => {
  const whole = new Image()
  whole.src = uri
  await whole.decode()
  const width = part.width * whole.naturalWidth
  const height = part.height * whole.naturalHeight
  const shrink = Math.min(1, longest / Math.max(width, height))

  const canvas = document.createElement('canvas')
  canvas.width = Math.max(1, Math.round(width * shrink))
  canvas.height = Math.max(1, Math.round(height * shrink))
  const [left, top] = [part.x * whole.naturalWidth, part.y * whole.naturalHeight]
  canvas.getContext('2d')?.drawImage(whole, left, top, width, height, 0, 0, canvas.width, canvas.height)

  const { type } = await (await fetch(uri)).blob()
  const format = PHOTO.test(type) ? 'image/jpeg' : 'image/png'
  const cut = await new Promise<Blob | null>(resolve => canvas.toBlob(resolve, format, QUALITY))
  if (!cut) throw new Error('This browser could not write the picture.')
  return URL.createObjectURL(cut)
}
