import Constants from 'expo-constants'
import { pageOrigin } from '@/platform/system/pageOrigin'
import type { SettingName } from '../../settings'

/** A build-time setting by name; an address without a host belongs to the page's own origin. */
export function setting(name: SettingName): string {
  const value: string = Constants.expoConfig?.extra?.settings?.[name] ?? process.env[name] ?? ''
  return value.startsWith('/') ? pageOrigin + value : value
}
