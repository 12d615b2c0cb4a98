import { firstPicture } from '@/platform/system/firstPicture'
import type { PicturePriority } from '@/types/picture'

/** Pixels in a millisecond: four to five screens of a phone in a second. Nobody sees a picture that comes so late. */
const FLYING = 4
/** Milliseconds over which the speed is taken, and until a list that stands still counts as slow. */
const MOMENT = 60

const waiting = new Map<HTMLImageElement, string>()
/** Addresses that were asked for before: the browser holds most of them. */
const known = new Set<string>()
const scrolled = { list: undefined as EventTarget | undefined, top: 0, time: 0 }
let flight: ReturnType<typeof setTimeout> | undefined
let isStart = true
void firstPicture.then(() => {
  isStart = false
  if (!flight) land()
})
/** Until a picture that failed is asked for again, in milliseconds; twice as long each time. */
const pauses = new WeakMap<HTMLImageElement, number>()

/**
 * Loads a picture, but not while a list flies past: it would cost the browser a part of a frame, and creators their
 * data. At the start those of low priority leave the line to the first one. Gives a function for a picture that goes.
 */
export function loadPicture(picture: HTMLImageElement, address: string, priority: PicturePriority) {
  if (picture.src) return // drawn anew
  if (!known.size) document.addEventListener('scroll', follow, { capture: true, passive: true })
  const isLater = flight || (isStart && priority === 'low')
  if (isLater && !known.has(address)) waiting.set(picture, address)
  else ask(picture, address)
  return () => void waiting.delete(picture)
}

function ask(picture: HTMLImageElement, address: string) {
  known.add(address)
  picture.src = address
  // The browser has kept it.
  if (picture.complete && picture.naturalWidth) picture.style.opacity = '1'
}

/** Asks again for a picture that failed, for as long as it is on a page. */
export function loadPictureAgain(picture: HTMLImageElement, address: string) {
  const again = () => picture.isConnected && ask(picture, address)
  if (!navigator.onLine) return window.addEventListener('online', again, { once: true })
  const pause = pauses.get(picture) ?? 2000
  pauses.set(picture, 2 * pause)
  setTimeout(again, pause)
}

function follow({ target, timeStamp: time }: Event) {
  if (!(target instanceof Element)) return
  const duration = time - scrolled.time
  if (target === scrolled.list && duration < MOMENT) return

  const top = target.scrollTop
  const isFlying = target === scrolled.list && Math.abs(top - scrolled.top) > FLYING * duration
  Object.assign(scrolled, { list: target, top, time })
  if (!isFlying) return
  clearTimeout(flight)
  flight = setTimeout(land, 2 * MOMENT)
}

function land() {
  flight = undefined
  for (const [picture, address] of waiting) ask(picture, address)
  waiting.clear()
}
