const reducedMotion = matchMedia('(prefers-reduced-motion: reduce)')

/** A page can't find out. */
export const useScreenReaderOn = () => false
export const useReducedMotion = () => reducedMotion.matches
