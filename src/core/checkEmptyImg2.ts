import { DEFAULT_AVATARS, isDefaultAvatar } from '@/utils/template/defaultPictures'
import { setting } from './setting'

/** The picture of a person: the default one for somebody who never chose any. */
export const checkEmptyImg2 = (url?: string) =>
  !url || isDefaultAvatar(url) ? setting('STATIC_HOST') + DEFAULT_AVATARS.module7 : url
