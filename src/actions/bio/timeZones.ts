import { type LoadedList, loadList } from '@/actions/loadList'
import { _get } from '@/core/client/client'
import { setting } from '@/core/setting'
import { setFetchingTimeZoneData, setTimeZoneList } from '@/store/link'
import { createAppAsyncThunk } from '@/store/rootStore'
import type { TimeZoneEntry } from '@/types/template'
import { listOf, recordOf, text } from '@/utils/read'
import { isKnownZone } from '@/utils/zoneOffset'

const zoneList = recordOf({ data: listOf(recordOf<TimeZoneEntry>({ value: text, tz: text, label: text })) })

const timeZones: LoadedList<TimeZoneEntry[]> = {
  name: 'link/timeZoneList',
  busy: setFetchingTimeZoneData,
  store: zones => (zones.length > 0 ? [setTimeZoneList(zones)] : []),
}

/** Loads the zones that times can be given in on this device. */
export const initTimeZoneData = createAppAsyncThunk('AddLink/initTimeZoneData', (_: undefined, { dispatch }) =>
  dispatch(
    loadList(timeZones, async () => {
      const apiUrl = '/paas/s3/object/kelpa-downloads/timezone.json'
      const { data } = await _get({ host: setting('STATIC_HOST'), apiUrl, quiet: true }, zoneList)
      return data.filter(({ tz }) => isKnownZone(tz))
    }),
  ),
)
