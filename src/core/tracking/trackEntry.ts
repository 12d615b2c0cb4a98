import type { AppDispatch, RootState } from '@/store/rootStore'
import { setLocalTrackDta } from '@/store/trackUtil'
import type { TrackEntry, TrackEvent, TrackEventType } from '@/types/tracking'
import { getZone } from '@/utils/getZone'
import { stepSession } from './trackSession'

const NO_CAMPAIGN = { utm_medium: '', utm_source: '', utm_content: '', utm_term: '', utm_campaign: '' } as const

/** Takes an event into the running session and returns it in the service's form. */
export const trackEntry =
  (type: TrackEventType, { eventName, spmCurr, eventData }: TrackEvent) =>
  (dispatch: AppDispatch, getState: () => RootState): TrackEntry => {
    const { trackUtil, userInfo } = getState()
    const now = Date.now()
    const { sent, kept, elapsed } = stepSession(trackUtil.localTrackDta, type, spmCurr ?? '', now)
    const data = type === 'stayon' && elapsed !== undefined ? { ...eventData, stay_time: elapsed } : eventData
    const entry: TrackEntry = {
      event_info: {
        event_name: eventName,
        event_type: type,
        v_num: sent.v_num,
        s_clk: sent.s_clk,
        spm_curr: spmCurr,
        spm_url: '',
        // A stay is reported when the next page is open already, but belongs to the one before.
        pvid: type === 'stayon' ? trackUtil.locallastpvid : trackUtil.localpvid,
        event_data: JSON.stringify(data ?? ''),
      },
      source_info: { ...NO_CAMPAIGN, spm_ref: sent.spm_ref, url_ref: '' },
      time_info: { time: now, timezone: getZone(), last_vt: sent.last_vt },
      user_info: { creator_id: userInfo.userInfoData.data?.id ?? '', session_id: sent.session_id },
    }
    dispatch(setLocalTrackDta(kept))
    return entry
  }
