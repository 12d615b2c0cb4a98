import { WINDOW } from './pt'

/** Low screens, as of older phones, take compact layouts. */
export const isSmallScreen = () => WINDOW.height / WINDOW.width < 2.1
