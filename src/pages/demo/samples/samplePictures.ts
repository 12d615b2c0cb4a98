import { setting } from '@/core/setting'
import { DEFAULT_AVATARS, DEFAULT_COVER } from '@/utils/template/defaultPictures'

const onNetwork = (path: string) => setting('STATIC_HOST') + path

export const SAMPLE_AVATAR = onNetwork(DEFAULT_AVATARS.module3)
export const SAMPLE_PICTURES = [
  SAMPLE_AVATAR,
  onNetwork(DEFAULT_AVATARS.module6),
  onNetwork(DEFAULT_AVATARS.module7),
  onNetwork(DEFAULT_COVER),
]
