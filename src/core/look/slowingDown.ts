/**
 * For what begins fast and comes to rest. The first frame in a browser may tell a time before the start, for which
 * Reanimated's own easings begin with a jump the wrong way.
 */
export function slowingDown(time: number) {
  'worklet'
  return 1 - (1 - Math.max(0, time)) ** 3
}
