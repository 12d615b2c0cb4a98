import type { TrackEvent } from '@/types/tracking'

/** Something that happened on the inviter's or on the invited creator's page. */
export const fissionEvent = (
  page: 'inviterpage' | 'inviteepage',
  eventName: string,
  eventData?: object,
): TrackEvent => ({ eventName, spmCurr: `vavorudi.${page}.${eventName}`, eventData })
