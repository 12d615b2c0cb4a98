/** Calls back at the Escape key. Returns how to stop. */
export function onBack(callback: () => void) {
  const follow = (event: KeyboardEvent) => {
    if (event.key === 'Escape' && !event.isComposing) callback()
  }
  document.addEventListener('keydown', follow)
  return () => document.removeEventListener('keydown', follow)
}
