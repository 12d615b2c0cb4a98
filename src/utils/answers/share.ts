import type { ShareCard } from '@/types/share'
import { number, recordOf, text } from '@/utils/read'

export const shareCard = recordOf<ShareCard>({
  width: number,
  height: number,
  subWidth: number,
  subHeight: number,
  url: text,
})
