import { appBridge } from '@/platform/system/appBridge'
import { showModal } from './showModal'

export interface Reason {
  title: string
  desc: string
}

/** For what the phone forbids the app, and asks no more about. */
export const leadToSettings = (reason: Reason) =>
  showModal({ ...reason, okText: 'Settings', onOk: () => appBridge.openNetworkSettings() })
