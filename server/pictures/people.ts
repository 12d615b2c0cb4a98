/*
 * Draws people as SVG text, either standing at full length or as a square portrait. A number picks
 * skin, hair and clothes from fixed lists by its remainder, so nothing is random or remembered
 * between calls. The standing figure is a bare fragment around 0,0 that a caller still has to
 * place in a picture, while the portrait comes wrapped by svg and stands alone.
 */
import { blazer, jeans, knit, maxiDress, midiDress, shirt, skirt, slipDress, trench } from './clothes'
import { colours, darker, lighter, line, oval, place, solid, svg } from './svg'

interface Look {
  skin: string
  hair: string
  /**
   * Finished SVG markup in the figure's own coordinates, whereas the other three are colours.
   */
  outfit: string
  shoes: string
}

/** Somebody standing, 350 high around the hips; clothes hang from the shoulders. */
function figure({ skin, hair, outfit, shoes }: Look) {
  // Light comes from the left, so the neck and the limbs on the right take this darker skin.
  const shade = darker(skin, 0.18)
  const legs = [-1, 1].map(
    side =>
      line(`M${side * 11} 0 L${side * 13} 176`, side < 0 ? skin : shade, 14) + oval(side * 17, 184, 25, 12, shoes),
  )
  const arms = [-1, 1].map(side =>
    line(`M${side * 27} -86 Q${side * 44} -50 ${side * 40} -26 T${side * 34} 22`, side < 0 ? skin : shade, 10),
  )
  // What comes later covers what comes before: long hair lies behind, the outfit hides torso and
  // limbs, and the fringe goes over the face.
  return (
    `<path d="M-21 -150 C-26 -176 26 -176 21 -150 C26 -124 32 -104 20 -92 L-20 -92 C-32 -104 -26 -124 -21 -150 Z" fill="${hair}"/>` +
    legs.join('') +
    line('M0 -112 L0 -98', shade, 13) +
    solid('M-28 -90 Q-14 -102 0 -102 Q14 -102 28 -90 L18 -50 L-18 -50 Z', skin) +
    arms.join('') +
    outfit +
    oval(0, -136, 32, 40, skin) +
    `<path d="M-18 -134 C-20 -164 20 -164 18 -134 C14 -150 2 -154 -4 -154 C-10 -150 -16 -146 -18 -134 Z" fill="${hair}"/>`
  )
}

const skins = ['#f0c9ac', '#8d5a3c', '#d9a07a', '#5f3b2a', '#f4d6c0']
const hairs = ['#4a2e22', '#1f1a1b', '#b5793f', '#2a1c18', '#d9b06c']

/**
 * Trousers and skirts come before the tops, which have to cover their waistbands.
 */
const outfits: ((colour: string) => string)[] = [
  maxiDress,
  colour => place(jeans(colours.denim), 0, 56, 0.98) + blazer(colour),
  midiDress,
  colour => place(skirt(colours.black), 0, 28) + knit(colour),
  slipDress,
  trench,
  colour => place(skirt(colour), 0, 24) + shirt(colours.white),
]

/** The same number always gives the same person in the same clothes. */
export function person(number: number, colour: string) {
  // Expects a whole number from 0 up. Number 6 takes skin 1 and hair 1 of five, but outfit 6 of
  // seven, so clothes change independently of looks.
  const pick = <Item>(items: Item[]) => items[number % items.length] as Item
  const outfit = pick(outfits)(colour)
  return figure({ skin: pick(skins), hair: pick(hairs), outfit, shoes: darker(colour, 0.6) })
}

/** A square head-and-shoulders picture. */
export function portrait({ number }: { number: number }) {
  const backgrounds = [colours.blush, colours.sage, colours.sky, colours.mustard, colours.lilac, colours.terracotta]
  const background = backgrounds[number % backgrounds.length] as string
  const skin = skins[number % skins.length] as string
  // Tripling separates hair from skin: number 1 has skin 1 with hair 3.
  const hair = hairs[(number * 3) % hairs.length] as string
  // Two places further in a list of six, so the top never has the background's colour.
  const top = backgrounds[(number + 2) % backgrounds.length] as string
  const hasLongHair = number % 3 !== 1

  return svg(
    400,
    400,
    `<rect width="400" height="400" fill="${lighter(background, 0.25)}"/>` +
      oval(200, 190, 330, 330, lighter(background, 0.5)) +
      (hasLongHair
        ? solid('M104 190 C96 70 304 70 296 190 C300 270 320 330 296 400 L104 400 C80 330 100 270 104 190 Z', hair)
        : '') +
      solid('M50 400 C56 322 120 306 162 298 L238 298 C280 306 344 322 350 400 Z', top) +
      `<path d="M164 240 L236 240 L238 300 Q200 344 162 300 Z" fill="${darker(skin, 0.16)}"/>` +
      oval(200, 190, 148, 184, skin) +
      oval(152, 218, 34, 22, '#e2767a', 'opacity=".28"') +
      oval(248, 218, 34, 22, '#e2767a', 'opacity=".28"') +
      [168, 232].map(x => line(`M${x - 11} 190 Q${x} 179 ${x + 11} 190`, '#33231f', 4.5)).join('') +
      [168, 232].map(x => line(`M${x - 14} 166 Q${x} 157 ${x + 14} 165`, hair, 5)).join('') +
      line('M200 196 Q193 218 203 222', darker(skin, 0.3), 3) +
      `<path d="M174 242 Q200 250 226 242 Q200 274 174 242 Z" fill="#b9434b"/>` +
      `<path d="M122 196 C116 78 284 78 278 196 C268 150 236 136 196 134 C160 138 132 152 122 196 Z" fill="${hair}"/>`,
  )
}
