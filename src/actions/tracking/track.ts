import { _post } from '@/core/client/client'
import { noAnswer } from '@/core/client/requestFailure'
import { StorageUtil } from '@/core/storage/StorageUtil'
import { getDeviceInfo } from '@/core/tracking/trackDevice'
import { trackEntry } from '@/core/tracking/trackEntry'
import { type AppDispatch, createAppAsyncThunk } from '@/store/rootStore'
import { setTrackData } from '@/store/track'
import { setListTrackPending } from '@/store/trackUtil'
import type { TrackEntry, TrackEvent } from '@/types/tracking'

const biz_info = { site: 'app', lob: 'creator', lang: 'en' }

/** Completes noted events with what only this device knows. */
async function addressed(entries: TrackEntry[]) {
  const [device_info, deviceId] = await Promise.all([getDeviceInfo(), StorageUtil.get<string>('deviceId')])
  const events = entries.map(entry => ({ ...entry, user_info: { device_id: deviceId ?? null, ...entry.user_info } }))
  return { base: { biz_info, device_info }, events }
}

const without = <Item>(list: Item[], sent: Item[]) => {
  const gone = new Set(sent)
  return list.filter(item => !gone.has(item))
}

let isDelivering = false

/** Brings all that was noted to the tracking service; whatever fails stays for the next time. */
export const postTagsMobileEvent = createAppAsyncThunk(
  'Track/postTagsMobileEvent',
  async (_: undefined, { dispatch, getState }) => {
    const { trackData } = getState().track
    const { listTrackPending } = getState().trackUtil
    isDelivering = true
    try {
      const shown = listTrackPending.map(row => dispatch(trackEntry('expose', row)))
      const exposures = shown.map(({ event_info }) => ({ ...(shown.at(-1) as TrackEntry), event_info }))
      const { base, events } = await addressed([...trackData, ...exposures])
      await _post({ apiUrl: '/infra/v1/tags/mobile/event', quiet: true, base, event: events })
      dispatch(setTrackData(without(getState().track.trackData, trackData)))
      dispatch(setListTrackPending(without(getState().trackUtil.listTrackPending, listTrackPending)))
    } finally {
      isDelivering = false
    }
  },
  {
    condition: (_, { getState }) => {
      const { track, trackUtil } = getState()
      return !isDelivering && track.trackData.length + trackUtil.listTrackPending.length > 0
    },
  },
)

/** Reports several clicks at once and at the spot, such as all rows ticked in a list. A failure loses them. */
export async function trackBatchClick(dispatch: AppDispatch, clicks: TrackEvent[]) {
  const { base, events } = await addressed(clicks.map(click => dispatch(trackEntry('click', click))))
  const last = events.at(-1)
  if (!last) return
  const event_info = events.map(event => event.event_info)
  await _post({ ...base, ...last, event_info, apiUrl: '/infra/v1/tags/mobile/batch', quiet: true }).catch(noAnswer)
}
