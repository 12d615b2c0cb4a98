import { SPECIAL_COLUMN } from '@/types/referralCodes'
import type { TrackEvent } from '@/types/tracking'

/** Something that happened on the inviter's or on the invited creator's page. */
export const fissionEvent = (
  page: 'inviterpage' | 'inviteepage',
  eventName: string,
  eventData?: object,
): TrackEvent => ({ eventName, spmCurr: `vavorudi.${page}.${eventName}`, eventData })

/** What events call the tasks about a creator's page, and those about its links. */
export const GROUP_NAMES: Record<number, string | undefined> = {
  [SPECIAL_COLUMN.Bio]: 'bio',
  [SPECIAL_COLUMN.Links]: 'links',
}
