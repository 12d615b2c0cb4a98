/** Calls back at the Escape key. Returns how to stop. */
export function onBack(callback: () => void) {
  const follow = (event: KeyboardEvent) => {
    if (event.key === 'Escape' && !event.isComposing) callback()
  }
  // on the way down: text fields keep their keys to themselves
  document.addEventListener('keydown', follow, true)
  return () => document.removeEventListener('keydown', follow, true)
}
