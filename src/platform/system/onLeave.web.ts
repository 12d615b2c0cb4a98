/** Calls back when the page is hidden or closed. */
export function onLeave(callback: () => void) {
  window.addEventListener('pagehide', callback)
  document.addEventListener('visibilitychange', () => {
    if (document.visibilityState === 'hidden') callback()
  })
}
