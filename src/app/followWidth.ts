import { Dimensions } from 'react-native'
import { onTyping } from '@/platform/input/onTyping'
import { canStartAnew, startAnew } from '@/platform/system/startAnew'
import { persistor } from '@/store/rootStore'
import { navigation } from './navigation'

/** While a window is drawn larger, or a phone unfolded, its width goes through others. */
const SETTLED = 1000

/** All sizes follow the width at the start. Where it changes for good, as on a phone that is unfolded, the app starts anew. */
export function followWidth() {
  const { width } = Dimensions.get('window')
  let timer: ReturnType<typeof setTimeout>

  /** Keys of the screens that may hold what was typed, also after the keyboard has gone. */
  const typedOn = new Set<string>()
  onTyping(() => typedOn.add(navigation.current?.getCurrentRoute()?.key ?? ''))
  const holdsText = () => navigation.current?.getRootState()?.routes.some(({ key }) => typedOn.has(key))

  const check = () => {
    if (Dimensions.get('window').width === width) return
    if (canStartAnew() && !holdsText()) void persistor.flush().then(startAnew)
    else wait()
  }
  const wait = () => {
    clearTimeout(timer)
    timer = setTimeout(check, SETTLED)
  }
  Dimensions.addEventListener('change', wait)
}
