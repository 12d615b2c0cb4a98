import { crashMark } from '@/platform/storage/crashMark'
import { onLeave } from '@/platform/system/onLeave'
import { startAnew } from '@/platform/system/startAnew'

/** A first screen that is not there by then never comes. */
const LONGEST_START = 10_000
/** Whoever stands this long doesn't die of what the device had kept. */
const TRIAL = 5000

/** After so many crashed starts the next one takes nothing from the device but what no service can bring back. */
export const TOO_MANY = 2

let crashesBefore = 0
let isDrawn = false
let isDecided = false

/** How many starts in a row have ended in a crash. This one counts as the next until it has proved itself. */
export async function crashedStarts() {
  const start = Date.now()
  crashesBefore = await crashMark.read()
  crashMark.write(crashesBefore + 1)
  onLeave(() => {
    const isTooEarlyToTell = isDrawn || Date.now() - start < LONGEST_START
    if (isTooEarlyToTell && !isDecided) crashMark.write(crashesBefore)
  })
  return crashesBefore
}

export function firstScreenDrawn() {
  isDrawn = true
  setTimeout(() => {
    if (!isDecided) crashMark.write(0)
    isDecided = true
  }, TRIAL)
}

export function appCrashed() {
  if (!isDecided) crashMark.write(crashesBefore + 1)
  isDecided = true
}

/**
 * For a screen that can't be drawn, perhaps for what another version of the app has kept: without that the app starts
 * anew. While it is starting, nobody has to ask for it.
 */
export function screenBroke(isAgain: boolean) {
  if (crashesBefore >= TOO_MANY || (isDecided && !isAgain)) return
  isDecided = true
  crashMark.write(TOO_MANY)
  void startAnew()
}
