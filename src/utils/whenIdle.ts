/** Runs a task once the app has nothing more urgent to draw, and within a second at the latest. */
export function whenIdle(task: () => void) {
  if (typeof requestIdleCallback === 'function') requestIdleCallback(task, { timeout: 1000 })
  else setTimeout(task) // Safari
}
