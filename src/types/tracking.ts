/** What a screen reports; a position is "vavorudi." + page + "." + element. */
export interface TrackEvent {
  eventName: string
  spmCurr: string
  eventData?: object
}

export type TrackEventType = 'pageview' | 'expose' | 'click' | 'stayon'

/** The running session. `last_vt` is its last page view: a text until the first one that follows the start. */
export interface TrackSession {
  last_vt: string | number
  session_id: string
  v_num: number
  s_clk: number
  spm_ref: string
}

/** One event as the tracking service gets it, less the device's data, which travels once per delivery. */
export interface TrackEntry {
  event_info: {
    event_name: string
    event_type: TrackEventType
    v_num: number
    s_clk: number
    spm_curr: string
    spm_url: ''
    pvid: string
    /** JSON text. */
    event_data: string
  }
  source_info: {
    utm_medium: ''
    utm_source: ''
    utm_content: ''
    utm_term: ''
    utm_campaign: ''
    spm_ref: string
    url_ref: ''
  }
  time_info: { time: number; timezone: string; last_vt: string | number }
  user_info: { creator_id: string; session_id: string }
}

/** A row that a list has shown. */
export interface ListExposureItem extends TrackEvent {
  viewableItemKey: string
}

/** A push notification that was opened. */
export interface PushInfoItem {
  message_id: string
  send_title: string
  send_content: string
}
