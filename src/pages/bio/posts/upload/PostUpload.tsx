import type { ScreenProps } from '@/types/routes'
import { PictureUpload } from './PictureUpload'
import { VideoUpload } from './VideoUpload'

/** Makes a post of a picture or video from the phone. */
export function PostUpload({ route: { params } }: ScreenProps<'PostUpload'>) {
  return params?.isSelectImg === false ? <VideoUpload {...params.upParams} /> : <PictureUpload uri={params?.uri} />
}
