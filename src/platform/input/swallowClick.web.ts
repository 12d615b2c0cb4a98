/** In a browser the end of a swipe is also a click on what lies under the finger: call this when a swipe ends. */
export function swallowClick() {
  const swallow = (click: MouseEvent) => click.stopPropagation()
  window.addEventListener('click', swallow, { capture: true })
  setTimeout(() => window.removeEventListener('click', swallow, { capture: true }))
}
