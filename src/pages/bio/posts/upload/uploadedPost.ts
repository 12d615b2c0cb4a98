import { md5 } from 'js-md5'
import type { NewPost } from '@/types/feed'
import type { Cover, UploadedFile } from '@/types/media'
import { MEDIUM } from '@/utils/importedPost'

const common = (address: string) => ({
  title: '',
  desc: '',
  from: 'PostFromKelpa' as const,
  sourceLink: address,
  sourcesId: md5(address),
  status: 'PostTypesDisplay',
  service: 'ServiceFromBio' as const,
})

export const postOfPicture = ({ address, width, height }: UploadedFile): NewPost => ({
  ...common(address),
  type: 'PostTypesImage',
  cover: { url: address, type: 'Image', width, height },
  media: { medias: [{ url: address, '@type': `${MEDIUM}Image` }] },
})

export const postOfVideo = ({ address, width, height, duration }: UploadedFile, cover: Cover): NewPost => ({
  ...common(address),
  type: 'PostTypesVideo',
  cover: { ...cover, type: 'Image' },
  media: { medias: [{ url: address, width, height, duration, '@type': `${MEDIUM}Video` }] },
})
