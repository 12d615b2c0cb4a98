import type { UploadedFile } from '@/types/media'
import { listOf, number, type Reader, recordOf, text } from '@/utils/read'

const answer = recordOf({
  data: recordOf({
    path: text,
    scheme: text,
    domain: text,
    expand: recordOf({
      width: number,
      height: number,
      duration: number,
      cover: listOf(recordOf({ Url: text, Width: number, Height: number })),
    }),
  }),
})

export const uploadedFile: Reader<UploadedFile> = value => {
  const { path, scheme, domain, expand } = answer(value).data
  const { width, height, duration, cover } = expand
  return {
    address: !path || path.includes('https') ? path : `${scheme || 'https'}://${domain}${path}`,
    width,
    height,
    duration,
    covers: cover.map(({ Url, Width, Height }) => ({ url: Url, width: Width, height: Height })),
  }
}
