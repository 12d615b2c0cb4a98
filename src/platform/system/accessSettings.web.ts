const reducedMotion = matchMedia('(prefers-reduced-motion: reduce)')

/** No page is told. */
export const useScreenReaderOn = () => false
export const useReducedMotion = () => reducedMotion.matches
