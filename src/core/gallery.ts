import { launchImageLibraryAsync } from 'expo-image-picker'
import { coverLastTap } from '@/core/lastTap'
import { showMention } from '@/core/messages/showMention'
import { cutPicture } from '@/platform/media/cutPicture'
import { rootStore } from '@/store/rootStore'

export interface PickedFile {
  uri: string
  /** Such as "video/mp4", as far as the system tells. */
  type: string
  /** Bytes. */
  size: number
  width: number
  height: number
}

const tell = (mentionText: string) => void rootStore.dispatch(showMention({ mentionText, isUrgent: true }))

export const tellUnreadable = () => tell("This file can't be opened.")

async function pick(kind: 'images' | 'videos'): Promise<PickedFile | undefined> {
  coverLastTap() // a second quick tap would open another gallery, and the first one would never answer
  // What an iPhone keeps only in the cloud may take a minute to come.
  const options = { mediaTypes: [kind], quality: 1, shouldDownloadFromNetwork: true }
  const picked = await launchImageLibraryAsync(options).catch(tellUnreadable)
  const file = picked?.assets?.[0]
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
  if (!fits) tell(`Max. File size:${LIMITS[kind]}M`)
  return fits
}

/** The whole picture in a file of its own, for uploads: the phone's file tells where it was taken. */
export const copyPicture = (uri: string) => cutPicture(uri, { x: 0, y: 0, width: 1, height: 1 }).catch(tellUnreadable)
