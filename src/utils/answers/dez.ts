import type { DezSelf } from '@/types/dez'
import { flag, number, recordOf, text, word } from '@/utils/read'

export const dezSelf = recordOf<{ data: DezSelf }>({
  data: recordOf<DezSelf>({
    latestPostJob: recordOf<DezSelf['latestPostJob']>({ status: word, type: word, progress: number }),
    source: word,
    timeoutForUpdate: flag,
  }),
})

/** Whether an address belongs to a DEZ page, and to whose. */
export const dezCheck = recordOf<{ isValid: boolean; username: string }>({ isValid: flag, username: text })
