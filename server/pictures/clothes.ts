/*
 * Draws garments as SVG fragments, each from a single colour. The filled outline gives the shape,
 * and folds, seams and highlights are laid on it afterwards, while straps come before it.
 * Symmetrical outlines have a twin with negated x for each point, so both have to move together.
 * The fragments rely on the picture around them for definitions such as the blur filter of the
 * jeans.
 */
import { box, darker, fold, lighter, line, oval, shine, solid } from './svg'

// Each piece lies around 0,0 and is about 240 high. What a figure wears hangs from its shoulders at -100.

const strap = (side: number, colour: string) => line(`M${side * 19} -97 L${side * 15} -122`, darker(colour, 0.15), 3)

/**
 * The sides of the straps are given as -1 and 1, which mirrors them: -1 runs from -19 -97 up to
 * -15 -122. The dark waistline joins the narrowest points of the outline, ±19 at y -54, and has to
 * follow them.
 */
export function maxiDress(colour: string) {
  const outline =
    'M-21 -98 Q-10 -86 0 -91 Q10 -86 21 -98 L27 -92 C27 -76 20 -64 19 -54 C30 -10 50 60 60 114 Q45 124 30 115 Q15 125 0 116 Q-15 125 -30 115 Q-45 124 -60 114 C-50 60 -30 -10 -19 -54 C-20 -64 -27 -76 -27 -92 Z'
  return (
    strap(-1, colour) +
    strap(1, colour) +
    solid(outline, colour) +
    fold('M-12 -48 C-18 0 -30 60 -34 112') +
    fold('M0 -48 C2 0 -4 60 0 113', 2) +
    fold('M10 -48 C20 0 26 60 36 110') +
    line('M-19 -54 Q0 -48 19 -54', darker(colour, 0.35), 4) +
    shine('M-22 -40 C-32 0 -44 60 -50 106')
  )
}

export function midiDress(colour: string) {
  const outline =
    'M-24 -104 L-8 -106 L0 -76 L8 -106 L24 -104 C34 -98 38 -88 42 -70 L27 -62 L23 -72 C22 -60 19 -52 19 -44 C32 0 42 40 48 74 Q24 84 0 78 Q-24 84 -48 74 C-42 40 -32 0 -19 -44 C-19 -52 -22 -60 -23 -72 L-27 -62 L-42 -70 C-38 -88 -34 -98 -24 -104 Z'
  // The waistband comes after the folds and covers their upper ends. The tails of its bow are
  // relative curves, so changing their starting point 14 -43 moves them whole.
  return (
    solid(outline, colour) +
    fold('M-4 -44 C4 -10 14 40 14 78', 2) +
    fold('M-12 -42 C-18 0 -24 40 -26 78') +
    fold('M10 -42 C20 0 28 40 34 74') +
    line('M-8 -106 L6 -64 M8 -106 L-4 -70', darker(colour, 0.3), 2) +
    line('M-19 -44 Q0 -38 19 -44', darker(colour, 0.35), 5) +
    line('M14 -43 q10 12 8 30 M14 -43 q2 14 -4 26', darker(colour, 0.25), 3.5) +
    shine('M-24 -24 C-32 10 -38 44 -40 68')
  )
}

export function slipDress(colour: string) {
  const outline =
    'M-22 -98 L-4 -80 Q0 -77 4 -80 L22 -98 C26 -80 22 -62 23 -46 C30 -10 34 40 36 88 Q18 95 0 90 Q-18 95 -36 88 C-34 40 -30 -10 -23 -46 C-22 -62 -26 -80 -22 -98 Z'
  // The light edge repeats the neckline 2 lower, at y -78 instead of -80, which keeps it on the
  // cloth there.
  return (
    line('M-21 -97 L-17 -122 M21 -97 L17 -122', darker(colour, 0.2), 2) +
    solid(outline, colour, 'light') +
    shine('M-14 -60 C-12 -10 -22 40 -22 84', 4) +
    shine('M12 -40 C16 0 12 40 18 82', 3) +
    fold('M-2 -76 C-8 -20 4 30 -4 90') +
    line('M-21 -96 L-3 -78 Q0 -75 3 -78 L21 -96', lighter(colour, 0.35), 3)
  )
}

export function shirt(colour: string) {
  const outline =
    'M-20 -104 Q0 -92 20 -104 L44 -92 L66 -34 L48 -26 L34 -56 L36 42 Q0 50 -36 42 L-34 -56 L-48 -26 L-66 -34 L-44 -92 Z'
  // Body and sleeves are a single outline. Only the two folds from the armpits at ±34 -56 tell
  // them apart, so they must start exactly there.
  return (
    solid(outline, colour) +
    line('M-20 -104 Q0 -84 20 -104', darker(colour, 0.25), 4) +
    fold('M-34 -56 Q-24 -30 -30 20') +
    fold('M34 -56 Q22 -20 30 24') +
    fold('M-35 34 Q0 42 35 34')
  )
}

export function knit(colour: string) {
  // Five ribs, 12 apart and slightly bent: 12 becomes M12 -78 Q14 -20 12 44. Dashes of 1 with gaps
  // of 7 later turn these lines into rows of stitches.
  const ribs = [-24, -12, 0, 12, 24].map(x => `M${x} -78 Q${x + 2} -20 ${x} 44`).join(' ')
  const outline =
    'M-18 -106 Q0 -98 18 -106 C34 -102 44 -96 50 -84 L66 30 L46 36 L38 -24 L42 54 Q0 62 -42 54 L-38 -24 L-46 36 L-66 30 L-50 -84 C-44 -96 -34 -102 -18 -106 Z'
  return (
    solid(outline, colour) +
    line(ribs, darker(colour, 0.2), 5, 'stroke-dasharray="1 7" opacity=".6"') +
    line('M-18 -104 Q0 -90 18 -104', darker(colour, 0.18), 7) +
    line('M-41 50 Q0 58 41 50', darker(colour, 0.14), 8) +
    line('M-62 28 L-48 32 M62 28 L48 32', darker(colour, 0.14), 7)
  )
}

export function blazer(colour: string) {
  const outline =
    'M-18 -108 L18 -108 C34 -102 46 -96 50 -84 L64 32 L44 38 L37 -28 L42 66 Q22 74 4 68 L0 -10 L-4 68 Q-22 74 -42 66 L-37 -28 L-44 38 L-64 32 L-50 -84 C-46 -96 -34 -102 -18 -108 Z'
  // The lapels meet at 0 -8, just above the notch at 0 -10 where the fronts part. The right one is
  // darker, so the two stay distinguishable in any colour that can still be darkened.
  return (
    `<path d="M-16 -108 L16 -108 L4 6 L-4 6 Z" fill="${lighter(colour, 0.82)}"/>` +
    solid(outline, colour) +
    `<path d="M-18 -108 L-28 -72 L-18 -66 L-21 -56 L0 -8 L-8 -70 Z" fill="${darker(colour, 0.18)}"/>` +
    `<path d="M18 -108 L28 -72 L18 -66 L21 -56 L0 -8 L8 -70 Z" fill="${darker(colour, 0.28)}"/>` +
    line('M-34 18 L-16 20 M34 18 L16 20', darker(colour, 0.4), 3) +
    oval(3, 6, 5, 5, darker(colour, 0.5)) +
    oval(3, 28, 5, 5, darker(colour, 0.5))
  )
}

export function trench(colour: string) {
  const outline =
    'M-18 -108 L18 -108 C36 -102 48 -94 52 -82 L66 26 L46 32 L36 -30 L34 -8 L52 104 Q26 112 2 106 L-2 106 Q-26 112 -52 104 L-34 -8 L-36 -30 L-46 32 L-66 26 L-52 -82 C-48 -94 -36 -102 -18 -108 Z'
  // The belt comes after the front edge and crosses it. The rows of buttons at -34, 12 and 36
  // leave a wider gap first, where the belt at y -8 and its buckle, from -15 to -1, find room.
  return (
    solid(outline, colour) +
    `<path d="M-20 -108 L-32 -70 L-6 -48 L0 -76 Z" fill="${lighter(colour, 0.2)}"/>` +
    `<path d="M20 -108 L32 -70 L6 -48 L0 -76 Z" fill="${darker(colour, 0.12)}"/>` +
    fold('M4 -48 L6 106', 2) +
    line('M-35 -8 L35 -8', darker(colour, 0.32), 8) +
    box(-8, -15, 14, 14, 'none', `stroke="${darker(colour, 0.6)}" stroke-width="2.5" rx="2"`) +
    [-34, 12, 36].map(y => oval(-10, y, 5, 5, darker(colour, 0.5)) + oval(12, y, 5, 5, darker(colour, 0.5))).join('') +
    fold('M-30 4 C-34 40 -36 70 -40 104') +
    fold('M26 4 C30 40 32 70 38 104')
  )
}

export function jeans(colour: string) {
  const outline =
    'M-32 -104 L32 -104 C36 -80 40 -60 40 -44 L46 112 L12 114 L2 -42 L-2 -42 L-12 114 L-46 112 L-40 -44 C-40 -60 -36 -80 -32 -104 Z'
  // The blurred ovals are the worn parts of the legs and come before the seams, which they would
  // otherwise pale. The thread has a fixed colour, whatever that of the jeans.
  return (
    solid(outline, colour) +
    oval(-26, 0, 16, 90, '#fff', 'opacity=".16" filter="url(#blur)"') +
    oval(27, 0, 14, 90, '#fff', 'opacity=".14" filter="url(#blur)"') +
    line('M-33 -94 L33 -94', darker(colour, 0.35), 3) +
    line('M-30 -92 Q-28 -74 -14 -74 L-12 -92 M30 -92 Q28 -74 14 -74 L12 -92', '#d9a35b', 1.4) +
    line('M0 -94 L0 -50 M0 -54 Q8 -58 8 -92', '#d9a35b', 1.4) +
    line('M-44 104 L-13 106 M44 104 L13 106', '#d9a35b', 1.4) +
    oval(0, -98, 6, 6, '#caa06a')
  )
}

export function skirt(colour: string) {
  // Pleats spread from waist to hem: 20 becomes M12 -70 L30 74. The outermost ends at 51, inside
  // the hem's 60, and the waistband painted afterwards hides the upper ends.
  const pleats = [-34, -20, -7, 7, 20, 34].map(x => `M${x * 0.6} -70 L${x * 1.5} 74`).join(' ')
  return (
    solid('M-27 -76 L27 -76 C40 -20 54 40 60 76 Q0 92 -60 76 C-54 40 -40 -20 -27 -76 Z', colour) +
    line(pleats, darker(colour, 0.3), 2.5, 'opacity=".6"') +
    line('M-28 -72 L28 -72', darker(colour, 0.3), 9)
  )
}
