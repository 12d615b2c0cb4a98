/** As the `ref` of a strip to swipe through: fingers move it by themselves. */
export const mouseDrag = undefined
