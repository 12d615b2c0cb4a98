import type { ScrollView } from 'react-native'
import { swallowClick } from './swallowClick'

/** A press that moves less is no drag. */
const STILL = 5

/** As the `ref` of a strip to swipe through: browsers let fingers drag it, but no mouse. */
export function mouseDrag(strip: ScrollView | null) {
  const element = strip?.getScrollableNode() as HTMLElement | undefined
  element?.addEventListener('dragstart', event => event.preventDefault()) // its pictures stay where they are
  element?.addEventListener('mousedown', ({ clientX }) => {
    const start = element.scrollLeft
    let isDrag = false
    const move = (event: MouseEvent) => {
      isDrag ||= Math.abs(event.clientX - clientX) > STILL
      if (isDrag) element.scrollLeft = start + clientX - event.clientX
    }
    const end = () => {
      window.removeEventListener('mousemove', move)
      if (isDrag) swallowClick()
    }
    window.addEventListener('mousemove', move)
    window.addEventListener('mouseup', end, { once: true, capture: true })
  })
}
