import type { CreatorCenterItem } from '@/types/home'
import { listOf, recordOf, text } from '@/utils/read'

export const lessonList = recordOf<{ data: CreatorCenterItem[] }>({
  data: listOf(
    recordOf({
      id: text,
      image: recordOf({
        originalUrl: text,
        mediumUrl: text,
        largeUrl: recordOf({ android: recordOf({ value: addresses => listOf(text)(addresses).filter(Boolean) }) }),
      }),
    }),
  ),
})
