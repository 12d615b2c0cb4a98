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
  /** Where the app itself steps back to: the browser takes a moment. */
  let target: number | undefined
  let timer: ReturnType<typeof setTimeout>
  history.replaceState(0, '') // a page that was loaded again starts on the first screen

  const countOpen = () => {
    const { index = 0, routes } = navigation.getRootState() ?? {}
    const isOtherTab = Boolean(routes?.[0]?.state?.index)
    return index + Number(isOtherTab) + layers.closable
  }

  function follow() {
    if (target !== undefined) return
    const open = countOpen()
    if (open < current) {
      target = open
      history.go(open - current)
    }
    while (current < open) history.pushState(++current, '')
  }

  followIn = milliseconds => {
    clearTimeout(timer)
    timer = setTimeout(follow, milliseconds)
  }

  window.addEventListener('popstate', ({ state }) => {
    const expected = target ?? current
    const hasArrived = target === Number(state)
    current = Number(state)
    target = undefined
    if (hasArrived) return follow()
    if (current < expected && countOpen() > 0) {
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
