import { Dimensions } from 'react-native'
import { hasChangesUnderWay } from '@/actions/showAtOnce'
import { onTyping } from '@/platform/input/onTyping'
import { bridgeEvents } from '@/platform/system/bridgeEvents'
import { onReturn } from '@/platform/system/onReturn'
import { canStartAnew, startAnew } from '@/platform/system/startAnew'
import { persistor, rootStore } from '@/store/rootStore'
import { currentZone, getZone } from '@/utils/getZone'
import { navigation } from './navigation'

/** While a window is drawn larger, or a phone unfolded, its width goes through others. */
const SETTLED = 1000
/** Whoever is back sooner has picked a photo, say, or answered a question of the phone's, and goes on with that. */
const SHORT = 60_000
/** A link or push that brings her back may reach the app a little after her return. */
const ARRIVED = 500

/**
 * All sizes and dates go by the device as it was at the start. Where its width changes for good, as on a phone that is
 * unfolded, the app starts anew, unless something typed would go. Back from a flight in another time zone it does so
 * only where nothing at all would: a screen may hold what was chosen or uploaded.
 */
export function followDevice() {
  const { width } = Dimensions.get('window')
  let timer: ReturnType<typeof setTimeout>

  /** Keys of the screens that may hold what was typed, also after the keyboard has gone. */
  const typedOn = new Set<string>()
  const place = () => navigation.current?.getCurrentRoute()?.key ?? ''
  onTyping(() => typedOn.add(place()))
  const holdsText = () => navigation.current?.getRootState()?.routes.some(({ key }) => typedOn.has(key))

  function beginAnew() {
    if (!canStartAnew() || holdsText()) return false
    void persistor.flush().then(startAnew)
    return true
  }

  const checkWidth = () => {
    if (Dimensions.get('window').width !== width && !beginAnew()) wait()
  }
  const wait = () => {
    clearTimeout(timer)
    timer = setTimeout(checkWidth, SETTLED)
  }
  Dimensions.addEventListener('change', wait)

  /** Whether only a tab is open, with nothing typed there, and nothing that she did is on its way. */
  const isIdle = () =>
    navigation.current?.getRootState()?.routes.length === 1 &&
    !typedOn.has(place()) &&
    !hasChangesUnderWay() &&
    !rootStore.getState().loading.loadingVisible.length
  const { onAppLink, onSendPushInfo } = bridgeEvents
  onReturn(leftAt => {
    if (currentZone() === getZone() || Date.now() - leftAt < SHORT) return
    // Now or not at all: later she is in the middle of something, and so she is where a link or push has led her.
    const wasLed = () => Math.max(onAppLink.raisedAt, onSendPushInfo.raisedAt) >= leftAt
    setTimeout(() => !wasLed() && isIdle() && beginAnew(), ARRIVED)
  })
}
