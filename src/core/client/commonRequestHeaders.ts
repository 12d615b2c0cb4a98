import { keyValueStore } from '@/platform/storage/keyValueStore'
import { guardedHeaders } from '@/platform/system/guardedHeaders'
import { getZone } from '@/utils/getZone'
import { AppUserAgent } from './AppUserAgent'

const storedText = (key: string) => keyValueStore.get(key).catch(() => null)

/** What every request tells of the device. */
export async function commonRequestHeaders() {
  const [testMode, deviceId, userAgent] = await Promise.all([
    storedText('KELPA_SWITCH_TEST_MODE'),
    storedText('deviceId'),
    AppUserAgent().catch(() => ''),
  ])
  return {
    'X-Requested-With': 'XMLHttpRequest',
    'X-QV-Account-Type': testMode === 'true' ? 'TestAccountType' : 'NorMalAccountType',
    // Stored as JSON, with quotes that are no part of the id.
    ...(deviceId && { 'X-QV-App-Device-Id': deviceId.replaceAll('"', '') }),
    ...(userAgent && guardedHeaders({ 'User-Agent': userAgent })),
    timeZone: getZone(),
    timeZoneVal: String(new Date().getTimezoneOffset() / -60),
  }
}
