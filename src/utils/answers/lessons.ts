import type { CreatorCenterItem } from '@/types/home'
import { listOf, recordOf, text } from '@/utils/read'

type Image = CreatorCenterItem['image']
type Pages = Image['largeUrl']

export const lessonList = recordOf<{ data: CreatorCenterItem[] }>({
  data: listOf(
    recordOf<CreatorCenterItem>({
      id: text,
      image: recordOf<Image>({
        originalUrl: text,
        mediumUrl: text,
        largeUrl: recordOf<Pages>({ android: recordOf<Pages['android']>({ value: listOf(text) }) }),
      }),
    }),
  ),
})
