import * as Application from 'expo-application'
import * as Cellular from 'expo-cellular'
import * as Device from 'expo-device'
import { getAdvertisingId } from 'expo-tracking-transparency'
import { Platform } from 'react-native'
import type { DeviceInfo } from './deviceInfo.types'

/** An Android phone without Google's services has none, and fails to say so. */
function readAdvertisingId() {
  try {
    return getAdvertisingId() ?? ''
  } catch {
    return ''
  }
}

export async function readDeviceInfo(): Promise<DeviceInfo> {
  const carrier = await Cellular.getCarrierNameAsync().catch(() => null)
  const advertisingId = readAdvertisingId()
  return {
    os_type: Device.osName ?? '',
    os_version: Device.osVersion ?? '',
    app_version: Application.nativeApplicationVersion ?? '',
    phone_brand: Device.brand ?? '',
    phone_model: Device.modelName ?? '',
    carrier: carrier ?? '',
    adid: Platform.OS === 'android' ? advertisingId : '',
    idfa: Platform.OS === 'ios' ? advertisingId : '',
  }
}
