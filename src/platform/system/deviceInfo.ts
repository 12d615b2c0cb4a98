import * as Application from 'expo-application'
import * as Cellular from 'expo-cellular'
import * as Device from 'expo-device'
import { getAdvertisingId } from 'expo-tracking-transparency'
import { Platform } from 'react-native'
import type { DeviceInfo } from './deviceInfo.types'

export async function readDeviceInfo(): Promise<DeviceInfo> {
  const carrier = await Cellular.getCarrierNameAsync().catch(() => null)
  const advertisingId = getAdvertisingId() ?? ''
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
