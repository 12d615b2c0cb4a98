import type { TrackEvent } from '@/types/tracking'

/** What is reported when a page is entered and left. */
export interface PageEvents {
  pageEvent?: TrackEvent
  stayOnEvent?: TrackEvent
  /** What the stay tells besides, from the parameters that the page was opened with. */
  stayData?: (params: object | undefined) => object
}

/** The service knows the names by their spellings. */
export const pageEvents = (code: string, pageView?: string, stay?: string): PageEvents => ({
  pageEvent: pageView ? { eventName: pageView, spmCurr: `vavorudi.${code}` } : undefined,
  stayOnEvent: stay ? { eventName: stay, spmCurr: `vavorudi.${code}` } : undefined,
})
