/*
 * Registers web fonts with the document under the family names that the styles ask for. The common
 * Inter letters are fetched once and their bytes shared by all its families, while the further
 * letters are registered by address only. `loadFonts` waits for the common letters and the four
 * other fonts, and rejects if one of these fails.
 */
import { Figtree_300Light } from '@expo-google-fonts/figtree/300Light'
import { Figtree_400Regular } from '@expo-google-fonts/figtree/400Regular'
import { Figtree_600SemiBold } from '@expo-google-fonts/figtree/600SemiBold'
import { Jost_500Medium } from '@expo-google-fonts/jost/500Medium'
import { Asset } from 'expo-asset'

// One small file holds every weight of the common letters; the others come when they are first shown.
const INTER = require('@fontsource-variable/inter/files/inter-latin-wght-normal.woff2')
const INTER_MORE = require('@fontsource-variable/inter/files/inter-latin-ext-wght-normal.woff2')
/**
 * Keeps the browser from fetching the larger set until a letter in these ranges is shown.
 */
const MORE_LETTERS = 'U+0100-02BA, U+1E00-1E9F'

/**
 * The same variable file serves each row. A single weight pins a family to it, while the range in
 * the last row lets the style's own weight choose.
 */
const INTER_WEIGHTS: [family: string, weight: string][] = [
  ['SFProText-Light', '300'],
  ['SFProText-Regular', '400'],
  ['SFProText-Medium', '500'],
  ['SFProText-Semibold', '600'],
  ['SFProText-Bold', '700'],
  ['SF Pro Text', '300 700'],
]

const addressOf = (file: number) => Asset.fromModule(file).uri

function register(
  family: string,
  source: number | ArrayBuffer,
  descriptors?: { weight: string; unicodeRange?: string },
) {
  // Bytes can be used straight away; a module number becomes an address that the browser loads
  // from.
  const face = new FontFace(family, source instanceof ArrayBuffer ? source : `url(${addressOf(source)})`, descriptors)
  document.fonts.add(face)
  return face
}

async function loadInter() {
  const common = await (await fetch(addressOf(INTER))).arrayBuffer()
  for (const [family, weight] of INTER_WEIGHTS) {
    register(family, common, { weight })
    register(family, INTER_MORE, { weight, unicodeRange: MORE_LETTERS })
  }
}

/** Registers free look-alikes under the names that styles use, and is done when they can be drawn. */
export async function loadFonts() {
  await Promise.all([
    loadInter(),
    register('CarmenSans-Thin', Figtree_300Light).load(),
    register('CarmenSans-Regular', Figtree_400Regular).load(),
    register('CarmenSans-SemiBold', Figtree_600SemiBold).load(),
    register('Futura', Jost_500Medium).load(),
  ])
}
