import { _post } from '@/core/client/client'
import { noAnswer, requestFailure } from '@/core/client/requestFailure'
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

/** Events in one delivery. */
const MOST = 100

/** After the first refusal; after each further one twice as long, up to some hours. */
const REST = 60_000
const MOST_REFUSALS = 8

let isDelivering = false
let refusals = 0
let restsUntil = 0

/** Brings what was noted first to the tracking service; whatever fails stays for the next time. */
export const postTagsMobileEvent = createAppAsyncThunk(
  'Track/postTagsMobileEvent',
  async (_: undefined, { dispatch, getState }) => {
    const noted = getState().track.trackData.slice(0, MOST)
    const rows = getState().trackUtil.listTrackPending.slice(0, MOST - noted.length)
    isDelivering = true
    try {
      const shown = rows.map(row => dispatch(trackEntry('expose', row)))
      const exposures = shown.map(({ event_info }) => ({ ...(shown.at(-1) as TrackEntry), event_info }))
      const { base, events } = await addressed([...noted, ...exposures])
      await _post({ apiUrl: '/infra/v1/tags/mobile/event', quiet: true, base, event: events })
      dispatch(setTrackData(without(getState().track.trackData, noted)))
      dispatch(setListTrackPending(without(getState().trackUtil.listTrackPending, rows)))
      refusals = restsUntil = 0
    } catch (error) {
      if (!requestFailure(error).status) return // without a network there is nobody to spare
      restsUntil = Date.now() + REST * 2 ** refusals
      refusals = Math.min(refusals + 1, MOST_REFUSALS)
    } finally {
      isDelivering = false
    }
  },
  {
    condition: (_, { getState }) => {
      const { track, trackUtil } = getState()
      return !isDelivering && Date.now() >= restsUntil && track.trackData.length + trackUtil.listTrackPending.length > 0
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
