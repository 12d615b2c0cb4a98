import type { AppDispatch } from '@/store/rootStore'
import { addTrackEntry } from '@/store/track'
import type { TrackEvent, TrackEventType } from '@/types/tracking'
import { trackEntry } from './trackEntry'

/** Notes events the moment they happen, which keeps their order; a timer delivers them later. */
const tracker = (type: TrackEventType) => (dispatch: AppDispatch, event: TrackEvent) => {
  try {
    dispatch(addTrackEntry(dispatch(trackEntry(type, event))))
  } catch {
    // no report is worth a failing screen
  }
}

export const trackPageLoad = tracker('pageview')
export const trackPageExposure = tracker('expose')
export const trackClick = tracker('click')
/** Swipes count as clicks. */
export const trackSlide = trackClick
export const trackStay = tracker('stayon')

/** An alert that comes up, with what it says. */
export const trackAlert = (
  dispatch: AppDispatch,
  event: Omit<TrackEvent, 'eventData'>,
  { title = '', desc = '' }: { title?: string; desc?: string },
) => trackPageExposure(dispatch, { ...event, eventData: { resCode: title, resDes: desc } })
