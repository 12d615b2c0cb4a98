import { Figtree_300Light } from '@expo-google-fonts/figtree/300Light'
import { Figtree_400Regular } from '@expo-google-fonts/figtree/400Regular'
import { Figtree_600SemiBold } from '@expo-google-fonts/figtree/600SemiBold'
import { Jost_500Medium } from '@expo-google-fonts/jost/500Medium'
import { Asset } from 'expo-asset'
import { firstPicture } from '@/platform/system/firstPicture'

// One small file holds every weight of the common letters; the others come when they are first shown.
const INTER = require('@fontsource-variable/inter/files/inter-latin-wght-normal.woff2')
const INTER_MORE = require('@fontsource-variable/inter/files/inter-latin-ext-wght-normal.woff2')
const MORE_LETTERS = 'U+0100-02BA, U+1E00-1E9F'
/** The wide colon and bar of some titles, which many computers have in no typeface. */
const FULLWIDTH_MARKS = require('@/assets/typefaces/fullwidthMarks.ttf')
/** The emoji of the app's own texts (👋💃😊🥳✨), for computers that have none. */
const EMOJI = require('@/assets/typefaces/emoji.ttf')
const EMOJI_CHARACTERS = 'U+1F44B, U+1F483, U+1F60A, U+1F973, U+2728'
const INSTALLED_EMOJI = ['Apple Color Emoji', 'Segoe UI Emoji', 'Noto Color Emoji']

/** The first name of React Native Web's system face; Apple's browsers draw their own. */
const SYSTEM = '-apple-system'

function register(
  family: string,
  file: number,
  descriptors?: { weight: string; unicodeRange?: string },
  installed: string[] = [],
) {
  const sources = [...installed.map(name => `local('${name}')`), `url(${Asset.fromModule(file).uri})`]
  const face = new FontFace(family, sources.join(), descriptors)
  document.fonts.add(face)
  return face
}

/** Registers free look-alikes under the names that styles use, and is done when the first screen can be drawn. */
export async function loadFonts() {
  const system = register(SYSTEM, INTER, { weight: '300 700' })
  register(SYSTEM, INTER_MORE, { weight: '300 700', unicodeRange: MORE_LETTERS })
  register(SYSTEM, FULLWIDTH_MARKS, { weight: '300 700', unicodeRange: 'U+FF1A, U+FF5C' })
  register(SYSTEM, EMOJI, { weight: '300 700', unicodeRange: EMOJI_CHARACTERS }, INSTALLED_EMOJI)
  register('SF Pro Text', INTER, { weight: '300 700' })
  const others = [
    register('CarmenSans-Thin', Figtree_300Light),
    register('CarmenSans-Regular', Figtree_400Regular),
    register('CarmenSans-SemiBold', Figtree_600SemiBold),
    register('Futura', Jost_500Medium),
  ]
  // Ahead of the texts that show them; without a network those are drawn in the system's face.
  void firstPicture.then(() => others.forEach(face => void face.load().catch(() => {})))
  await system.load()
}
