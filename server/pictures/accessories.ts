/*
 * Draws shoes, bags and make-up as SVG fragments: a function takes one colour, derives lighter and
 * darker shades from it and joins shapes into a string. Later shapes are painted over earlier
 * ones, so the order of the joined parts decides what lies in front. The fragments have no svg
 * element of their own; whatever they name, such as url(#sheen), must be defined in the picture
 * that takes them in. Nothing is stored between calls.
 */
import { box, darker, fold, lighter, line, mix, oval, shine, solid } from './svg'

// Shoes, bags and make-up. Each piece lies around 0,0 and fits into 240 × 240.

const GOLD = '#cfa75f'

/**
 * Toe cap and heel panel aren't clipped. They reuse points of the upper's outline, such as 92 20
 * Q102 28 100 40, to end flush with it, so a change to the upper has to be repeated there.
 */
export function sneaker(colour: string) {
  const accent = mix(colour, '#ffffff', 0.75)
  const upper =
    'M-98 34 C-104 4 -96 -34 -84 -50 Q-66 -44 -48 -56 C-36 -34 -18 -22 4 -10 C36 4 72 6 92 20 Q102 28 100 40 L-96 42 Z'
  // The sole starts at y 36 and comes after the upper, whose lower edge at 40 to 42 it hides.
  return (
    solid(upper, colour) +
    `<path d="M44 2 C66 6 82 12 92 20 Q102 28 100 40 L58 40 Q48 18 44 2 Z" fill="${accent}" opacity=".9"/>` +
    `<path d="M-98 34 C-103 8 -98 -22 -90 -38 L-66 -30 Q-72 8 -62 41 L-96 42 Z" fill="${accent}" opacity=".75"/>` +
    line('M-52 34 Q-20 30 6 -4 M-40 36 Q-6 34 18 2', darker(colour, 0.45), 5, 'opacity=".55"') +
    line('M-40 -34 L-24 -46 M-28 -24 L-12 -36 M-14 -16 L0 -28 M0 -8 L14 -20', '#fff', 5) +
    solid('M-102 36 L102 36 Q108 50 98 60 Q0 66 -94 60 Q-106 54 -102 36 Z', '#fbfaf7') +
    line('M-100 48 L103 48', darker(colour, 0.1), 2.5) +
    fold('M-84 -50 Q-66 -44 -48 -56', 4)
  )
}

export function runner(colour: string) {
  const pop = mix(colour, '#f2743e', 0.8)
  const upper =
    'M-94 26 C-104 -4 -92 -30 -82 -46 L-60 -40 Q-46 -48 -38 -52 C-24 -30 0 -18 26 -8 C60 4 88 8 100 26 L96 36 L-92 36 Z'
  // In the sole's stripe, T104 44 mirrors the control point of the curve before it at 0 50, so -50
  // 42 becomes 50 58. Moving one half of the wave bends the other.
  return (
    solid(upper, colour) +
    line('M-30 -28 L60 30 M-12 -20 L76 30 M8 -14 L90 28', lighter(colour, 0.5), 1.5, 'opacity=".5"') +
    `<path d="M-70 30 C-40 20 -10 10 12 -12 L26 -6 C8 20 -16 32 -40 34 Z" fill="${pop}"/>` +
    line('M-34 -32 L-18 -44 M-20 -24 L-4 -36 M-4 -16 L10 -28', '#fff', 4.5) +
    solid('M-104 30 Q-60 40 -20 34 L104 28 Q116 36 108 52 Q60 66 10 58 L-70 64 Q-112 62 -104 30 Z', '#ffffff') +
    line('M-100 50 Q-50 42 0 50 T104 44', pop, 4) +
    line('M-82 -46 L-90 -22', pop, 5)
  )
}

export function boot(colour: string) {
  // Sole and heel are two boxes of the same shade. They overlap from y 66 to 72, so no gap shows
  // between them, and the heel reaches down to 88.
  return (
    solid(
      'M-46 -110 L14 -110 C16 -60 14 -20 20 8 C44 20 74 24 84 44 Q88 56 84 62 L-50 62 C-56 20 -44 -40 -46 -110 Z',
      colour,
    ) +
    `<path d="M-16 -74 L8 -74 L10 -14 L-14 -14 Z" fill="${darker(colour, 0.45)}"/>` +
    line('M-10 -70 L-8 -18 M-2 -70 L0 -18 M5 -70 L6 -18', darker(colour, 0.1), 1.5) +
    box(-52, 60, 138, 12, darker(colour, 0.6), 'rx="4"') +
    box(-52, 66, 44, 22, darker(colour, 0.6), 'rx="3"') +
    shine('M-34 -96 C-36 -40 -42 10 -38 48', 4) +
    line('M-46 -104 L14 -104', darker(colour, 0.3), 4)
  )
}

export function pump(colour: string) {
  // The heel comes first, so the body of the shoe covers its upper end. The pale lining comes last
  // and is half transparent, which lets the colour show through.
  return (
    `<path d="M-92 -34 L-74 6 L-82 78 L-90 78 L-98 -10 Z" fill="${darker(colour, 0.35)}"/>` +
    solid(
      'M-98 -40 C-84 -46 -74 -42 -70 -34 C-56 0 -16 18 18 16 C44 12 66 26 98 58 Q104 70 92 72 C50 76 10 70 -22 44 C-44 26 -66 12 -96 14 C-104 -6 -104 -26 -98 -40 Z',
      colour,
      'sheen',
    ) +
    `<path d="M-94 -36 C-82 -42 -76 -38 -72 -30 C-56 4 -16 24 20 20 C0 34 -44 18 -66 -4 C-78 -16 -90 -24 -94 -36 Z" fill="${lighter(colour, 0.7)}" opacity=".55"/>`
  )
}

/**
 * The colour reaches only the straps; sole, heel and buckle keep their fixed tones. The buckle has
 * no fill, so the strap stays visible inside it.
 */
export function sandal(colour: string) {
  return (
    solid('M-96 46 C-70 30 -30 40 10 42 C50 44 80 36 100 46 Q106 56 96 62 L-92 64 Q-104 58 -96 46 Z', '#c99e6c') +
    solid('M-92 60 L-46 60 L-50 84 L-90 84 Z', '#a87a4c') +
    line('M14 42 Q40 -10 78 40', colour, 15) +
    line('M-74 44 C-84 0 -80 -28 -70 -44 M-74 -40 Q-40 -52 -34 -20 Q-30 10 20 38', colour, 9) +
    box(-46, -44, 13, 15, 'none', `stroke="${GOLD}" stroke-width="3" rx="2"`)
  )
}

export function tote(colour: string) {
  // The handles are drawn in two steps: the arch before the bag, to pass behind it, and the ends
  // from y -42 to -12 after it, to lie in front. Both need the same x of ±42, shade and width to
  // look like one piece.
  return (
    line('M-42 -38 C-40 -112 40 -112 42 -38', darker(colour, 0.25), 8) +
    solid('M-72 -42 L72 -42 L86 92 Q0 104 -86 92 Z', colour) +
    line('M-42 -42 L-42 -12 M42 -42 L42 -12', darker(colour, 0.25), 8) +
    line('M-70 -34 L70 -34', darker(colour, 0.3), 2, 'stroke-dasharray="5 4"') +
    line('M-80 84 Q0 95 80 84', darker(colour, 0.3), 2, 'stroke-dasharray="5 4"') +
    fold('M-50 0 Q-54 40 -60 84') +
    box(-16, 8, 32, 20, lighter(colour, 0.3), 'rx="3"')
  )
}

export function crossbody(colour: string) {
  // The dark line retraces the lower edge of the flap and has to change with it. The clasp is
  // centred on x 0 and reaches from y 28 to 47, across that edge at 40.
  return (
    line('M-74 -28 C-66 -130 66 -130 74 -28', GOLD, 4, 'stroke-dasharray="7 4"') +
    solid('M-78 -34 Q0 -46 78 -34 L84 62 Q82 76 66 78 L-66 78 Q-82 76 -84 62 Z', colour) +
    solid('M-80 -36 Q0 -50 80 -36 L80 6 Q50 40 0 40 Q-50 40 -80 6 Z', lighter(colour, 0.08)) +
    line('M-80 6 Q-50 40 0 40 Q50 40 80 6', darker(colour, 0.4), 2.5) +
    box(-13, 28, 26, 19, GOLD, 'rx="4"') +
    box(-7, 34, 14, 7, darker(GOLD, 0.3), 'rx="2"') +
    shine('M-66 -24 Q-10 -36 30 -33')
  )
}

export function bucketBag(colour: string) {
  // The dark mouth comes after handle and body, since it covers the handle's ends at y -44 as well
  // as the rim. Each gold bead sits 4 below the end of its cord and hides it.
  return (
    line('M-52 -44 C-60 -124 60 -124 52 -44', darker(colour, 0.3), 6) +
    solid('M-58 -46 Q0 -30 58 -46 C66 0 78 40 76 82 Q0 100 -76 82 C-78 40 -66 0 -58 -46 Z', colour) +
    oval(0, -45, 116, 22, darker(colour, 0.55)) +
    line('M-60 -22 Q0 -4 60 -22', darker(colour, 0.35), 4) +
    line('M-8 -11 Q-20 20 -16 46 M6 -11 Q18 16 12 40', darker(colour, 0.35), 4) +
    oval(-16, 50, 9, 13, GOLD) +
    oval(12, 44, 9, 13, GOLD) +
    fold('M-40 0 Q-52 40 -50 80') +
    fold('M42 0 Q52 40 52 80')
  )
}

export function clutch(colour: string) {
  // Each x gives one cross: 20 becomes M4 -30 L36 46 and M36 -30 L4 46. Crosses are 32 wide but
  // only 20 apart, so they interlace. Nothing clips them; the outermost end at ±76, inside the
  // body's ±92.
  const weave = [-60, -40, -20, 0, 20, 40, 60]
    .map(x => `M${x - 16} -30 L${x + 16} 46 M${x + 16} -30 L${x - 16} 46`)
    .join(' ')
  return (
    solid('M-92 -32 Q0 -44 92 -32 Q102 10 92 48 Q0 60 -92 48 Q-102 10 -92 -32 Z', colour) +
    line(weave, darker(colour, 0.25), 2, 'opacity=".5"') +
    line('M-92 -32 Q0 -44 92 -32', GOLD, 6) +
    oval(-6, -42, 14, 14, GOLD) +
    oval(8, -42, 14, 14, lighter(GOLD))
  )
}

/**
 * Metal and case are painted twice, first flat and then with the sheen, so both boxes of a pair
 * need the same measures. Neighbouring parts overlap by 2, which leaves no gap between them.
 */
export function lipstick(colour: string) {
  return (
    solid('M-18 -62 L-18 -84 Q-8 -112 18 -116 L18 -62 Z', colour, 'sheen') +
    box(-22, -64, 44, 34, GOLD) +
    box(-22, -64, 44, 34, 'url(#sheen)') +
    box(-28, -32, 56, 130, '#26242a', 'rx="3"') +
    box(-28, -32, 56, 130, 'url(#sheen)', 'rx="3"') +
    box(-28, 2, 56, 4, GOLD)
  )
}

/**
 * The layers are translucent, so each one tints what lies beneath it. The filling keeps 8 from the
 * sides and the bottom of the tube, and the gold collar comes last to cover the joint at y -20.
 */
export function gloss(colour: string) {
  return (
    box(-15, -116, 30, 96, '#efe6da', 'rx="5"') +
    box(-15, -116, 30, 96, 'url(#sheen)', 'rx="5"') +
    box(-20, -20, 40, 120, lighter(colour, 0.25), 'rx="7" opacity=".9"') +
    box(-12, -16, 24, 108, colour, 'rx="6" opacity=".75"') +
    line('M0 -20 L0 66', darker(colour, 0.5), 2.5, 'opacity=".5"') +
    box(-20, -20, 40, 120, 'url(#sheen)', 'rx="7"') +
    box(-18, -24, 36, 6, GOLD)
  )
}

/**
 * The side of the tin is a box between the centres of two ovals, at y 12 and 36; a higher tin
 * needs all three changed. The lid is drawn around its own 0,0, because the rotation acts before
 * the shift to 58 -34.
 */
export function balm(colour: string) {
  return (
    oval(0, 36, 150, 66, '#8f7a5c') +
    box(-75, 12, 150, 24, '#d9c7a8') +
    box(-75, 12, 150, 24, 'url(#sheen)') +
    oval(0, 12, 150, 66, '#e9dcc4') +
    oval(0, 11, 128, 52, colour) +
    shine('M-44 4 Q-20 -12 14 -10', 5) +
    `<g transform="translate(58 -34) rotate(18)">${oval(0, 0, 132, 118, darker('#e9dcc4', 0.12))}${oval(-3, -3, 126, 112, '#efe4cf')}${oval(-3, -3, 92, 80, 'none', `stroke="${GOLD}" stroke-width="2"`)}</g>`
  )
}

export function lipLiner(colour: string) {
  // Both pencils share this drawing and differ in shade and placing only. The wood and the gold
  // end keep their colours.
  const pencil = (shade: string) =>
    solid('M-9 -60 L9 -60 L9 96 L-9 96 Z', shade, 'sheen') +
    `<path d="M-9 -60 L-3 -92 L3 -92 L9 -60 Z" fill="#e8c9a2"/><path d="M-4 -86 L0 -110 L4 -86 Z" fill="${shade}"/>` +
    box(-9, 84, 18, 12, GOLD)
  return `<g transform="translate(-26 0) rotate(-9)">${pencil(colour)}</g><g transform="translate(26 6) rotate(12)">${pencil(darker(colour, 0.25))}</g>`
}
