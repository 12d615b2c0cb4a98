import { setting } from '@/core/setting'
import { rsaEncrypt } from '@/utils/rsaEncrypt'
import { serviceTime } from './serviceTime'

/** The only form in which a password leaves the device, bound to the time of sending; false when that fails. */
export function encryptPassword(password: string): string | false {
  const seconds = String(Math.floor(serviceTime() / 1000))
  const time = seconds.slice(0, 10).padEnd(10, '0')
  try {
    return rsaEncrypt(time + password, setting('RSA_PUBLIC_KEY'))
  } catch {
    return false
  }
}
