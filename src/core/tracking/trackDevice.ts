import axios from 'axios'
import { AppUserAgent } from '@/core/client/AppUserAgent'
import { setting } from '@/core/setting'
import { StorageUtil } from '@/core/storage/StorageUtil'
import { readDeviceInfo } from '@/platform/system/deviceInfo'

const LOOK_UP_TIME = 5000

/** The device as the tracking service wants it. What can't be found out stays empty: no report is lost for it. */
export async function getDeviceInfo() {
  const [device, userAgent, ip, pushToken] = await Promise.all([
    readDeviceInfo().catch(() => undefined),
    AppUserAgent().catch(() => ''),
    publicAddress().catch(() => ''),
    StorageUtil.get<string>('fcmToken'),
  ])
  return {
    ...device,
    user_agent: userAgent,
    ip,
    firebase_token: pushToken ?? '',
    sdk_version: '1.0.0',
    sr: '',
    ga_id: '',
    sys_lang: '',
    network: '',
  }
}

async function publicAddress() {
  const { data } = await axios.get<{ ip?: string }>(setting('PUBLIC_IP_URL'), { timeout: LOOK_UP_TIME })
  return data.ip ?? ''
}
