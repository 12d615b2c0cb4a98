import Constants from 'expo-constants'
import type { DeviceInfo } from './deviceInfo.types'

export async function readDeviceInfo(): Promise<DeviceInfo> {
  return {
    os_type: 'Web',
    os_version: '',
    app_version: Constants.expoConfig?.version ?? '',
    phone_brand: 'Browser',
    phone_model: 'Browser',
    carrier: '',
    adid: '',
    idfa: '',
  }
}
