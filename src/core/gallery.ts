import { launchImageLibraryAsync } from 'expo-image-picker'
import { systemToast } from '@/core/messages/systemToast'

export interface PickedFile {
  uri: string
  /** Such as "video/mp4", as far as the system tells. */
  type: string
  /** Bytes. */
  size: number
  width: number
  height: number
}

async function pick(kind: 'images' | 'videos'): Promise<PickedFile | undefined> {
  const { assets } = await launchImageLibraryAsync({ mediaTypes: [kind], quality: 1 })
  const file = assets?.[0]
  if (!file) return undefined
  const { uri, mimeType = '', fileSize = 0, width, height } = file
  return { uri, type: mimeType, size: fileSize, width, height }
}

// Call these straight from the press, or a browser refuses to open its file chooser.

/** A picture out of the phone's gallery; nothing when the creator picks none. */
export const pickPicture = () => pick('images')
export const pickVideo = () => pick('videos')

const LIMITS = { picture: 10, video: 200 }

/** Whether the media store takes it; if not, the creator is told. */
export function fitsMediaStore({ size }: PickedFile, kind: keyof typeof LIMITS = 'picture') {
  const fits = size <= LIMITS[kind] * 1024 * 1024
  if (!fits) systemToast(`Max. File size:${LIMITS[kind]}M`)
  return fits
}
