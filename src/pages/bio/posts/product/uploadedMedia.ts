import type { UploadedFile } from '@/types/media'
import type { ProductMedia } from '@/types/product'
import { randomString } from '@/utils/randomString'

/** An uploaded picture as a product keeps it. */
export const uploadedMedia = ({ address, width, height }: UploadedFile): ProductMedia => ({
  detail: {
    '@type': 'type.googleapis.com/quorvelin.api.media.Media.Image',
    id: '',
    originalUrl: address,
    largeUrl: '',
    mediumUrl: '',
    smallUrl: '',
    width,
    height,
    nanoid: randomString(21),
  },
  text: '',
  isDefault: false,
})
