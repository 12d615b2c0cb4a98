import { loadFonts } from '@/platform/typefaces/fonts'
import { persistor } from '@/store/rootStore'
import { sleep } from '@/utils/sleep'

const LONGEST_WAIT_FOR_FONTS = 1000

const fontsReady = Promise.race([
  loadFonts().catch(() => {}), // texts are drawn in the system's face then
  sleep(LONGEST_WAIT_FOR_FONTS),
])

/** Done once the state that the device kept is back in the store and texts have their typefaces. */
export const firstScreenReady = Promise.all([persistor.restored, fontsReady])
