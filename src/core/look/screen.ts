import { PixelRatio, Platform } from 'react-native'
import { WINDOW } from './pt'

export const screenW = WINDOW.width
export const screenH = WINDOW.height
export const pixelRatio = PixelRatio.get()
export const DEFAULT_DENSITY = 2

/** Phones of the size of the iPhone X, held either way. */
export const isIphoneX = () =>
  Platform.OS === 'ios' && [`375x812`, `812x375`].includes(`${WINDOW.width}x${WINDOW.height}`)

/** What is left out counts as the value for iOS. */
export function ifIphoneX<Value>(iphoneX: Value, ios: Value | object = {}, android?: Value) {
  if (isIphoneX()) return iphoneX
  return Platform.OS === 'ios' ? ios : android || ios
}

export const scaleSize = (length: number) => (length * screenW) / 750
export const scaleHeight = (length: number) => (length * screenH) / 1334 / pixelRatio
export function setSpText2(size: number) {
  const scale = Math.min(screenW / 375, screenH / 667)
  return (Math.trunc(size * scale + 1) / DEFAULT_DENSITY) * PixelRatio.getFontScale()
}
