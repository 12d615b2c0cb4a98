import type { ConnectBackButton, OnBack } from './backButton.types'

/** Time for what was asked to close; some things refuse. */
const CLOSING = 500
/** A layer starts to move before it gets its entry. */
const OPENING = 100

const nothing = { closable: 0, closeTop: undefined as (() => void) | undefined }
let layers = nothing
let followIn = (_: number) => {}

/**
 * Each open screen and layer gets an entry in the browser's history, so that its back button leaves the screen or
 * closes the layer, not the app. The entries are numbered and all alike.
 */
export const connectBackButton: ConnectBackButton = navigation => {
  let current = 0
  /** Whether the app itself is on the way back to the first entry: the browser takes a moment. */
  let isReturning = false
  let timer: ReturnType<typeof setTimeout>
  history.replaceState(0, '') // a page that was loaded again starts on the first screen

  const countOpen = () => {
    const { index = 0, routes } = navigation.getRootState() ?? {}
    const isOtherTab = Boolean(routes?.[0]?.state?.index)
    return index + Number(isOtherTab) + layers.closable
  }

  function follow() {
    if (isReturning) return
    const open = countOpen()
    // Entries of what has closed stay while anything is open, since each step back closes one thing all the same.
    // Taking them back then could swallow a step of the creator. On the first screen the next step leaves the app.
    if (open === 0 && current > 0) {
      isReturning = true
      history.go(-current)
    }
    while (current < open) history.pushState(++current, '')
  }

  followIn = milliseconds => {
    clearTimeout(timer)
    timer = setTimeout(follow, milliseconds)
  }

  window.addEventListener('popstate', ({ state }) => {
    const isStepBack = !isReturning && Number(state) < current
    const hasArrived = isReturning && Number(state) === 0
    current = Number(state)
    isReturning = false
    if (hasArrived) return follow()
    if (isStepBack && countOpen() > 0) {
      if (layers.closeTop) layers.closeTop()
      else navigation.goBack()
    }
    followIn(CLOSING)
  })
  navigation.addListener('state', follow)
  followIn(0)
}

/** The Escape key does the same. */
export const onBack: OnBack = (closeTop, closable) => {
  const close = (event: KeyboardEvent) => {
    if (event.key === 'Escape' && !event.isComposing) closeTop()
  }
  // on the way down: text fields keep their keys to themselves
  document.addEventListener('keydown', close, true)
  layers = { closable, closeTop }
  followIn(OPENING)

  return () => {
    document.removeEventListener('keydown', close, true)
    layers = nothing
    followIn(OPENING)
  }
}
