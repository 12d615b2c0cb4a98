/** The colours of everything that is drawn, by the names that products carry. */
export const colours = {
  black: '#2b2a2d',
  white: '#f6f3ee',
  cream: '#eadfcb',
  sand: '#d3b58f',
  camel: '#b98552',
  brown: '#6d4a35',
  terracotta: '#c4694a',
  red: '#b8303a',
  berry: '#8c2a4a',
  rose: '#d98b92',
  blush: '#eebfb7',
  lilac: '#b9a6d3',
  navy: '#2e3f63',
  denim: '#5c7fa8',
  sky: '#a6c6de',
  teal: '#2f7f80',
  sage: '#9fb093',
  green: '#3f6b4f',
  mustard: '#d6a23c',
  grey: '#a5a6ab',
}
/**
 * Follows the keys above, so a colour added there is at once a valid name.
 */
export type ColourName = keyof typeof colours

/**
 * Reads two digits per channel: '#b8303a' gives 184, 48 and 58. It needs the six-digit form, as a
 * short '#fff' would end in NaN.
 */
const channels = (hex: string) => [1, 3, 5].map(start => Number.parseInt(hex.slice(start, start + 2), 16))

/** Goes from one colour to the other; 0 is all of the first. */
export function mix(from: string, to: string, share: number) {
  // Each channel moves its share of the way and is rounded: black to white at 0.5 gives 127.5,
  // thus 128 and '#808080'. The share has to stay between 0 and 1, or a channel can leave the two
  // digits it has; padding keeps small values such as 5 at two digits.
  const target = channels(to)
  const mixed = channels(from).map((value, index) => Math.round(value + ((target[index] ?? 0) - value) * share))
  return `#${mixed.map(value => value.toString(16).padStart(2, '0')).join('')}`
}
/**
 * Goes towards a warm near-black instead of pure black, which keeps shades from turning grey.
 */
export const darker = (colour: string, share = 0.3) => mix(colour, '#1d1512', share)
export const lighter = (colour: string, share = 0.4) => mix(colour, '#ffffff', share)

/** Light falls from the left; `sheen` is for what shines. */
const lights = `
  <linearGradient id="light"><stop stop-color="#fff" stop-opacity=".28"/><stop offset=".35" stop-color="#fff" stop-opacity="0"/>
    <stop offset=".6" stop-color="#000" stop-opacity="0"/><stop offset="1" stop-color="#000" stop-opacity=".26"/></linearGradient>
  <linearGradient id="sheen"><stop stop-color="#000" stop-opacity=".25"/><stop offset=".22" stop-color="#fff" stop-opacity=".65"/>
    <stop offset=".4" stop-color="#fff" stop-opacity="0"/><stop offset=".75" stop-color="#000" stop-opacity=".08"/>
    <stop offset="1" stop-color="#000" stop-opacity=".4"/></linearGradient>
  <radialGradient id="glow"><stop stop-color="#fff" stop-opacity=".75"/><stop offset="1" stop-color="#fff" stop-opacity="0"/></radialGradient>
  <filter id="blur" x="-50%" y="-50%" width="200%" height="200%"><feGaussianBlur stdDeviation="5"/></filter>
  <filter id="drop" x="-30%" y="-30%" width="160%" height="160%"><feDropShadow dx="10" dy="22" stdDeviation="16" flood-opacity=".28"/></filter>`

/**
 * The shared gradients and filters go into every picture, so fragments can refer to them by id
 * without bringing them along.
 */
export function svg(width: number, height: number, body: string, defs = '') {
  // The viewBox equals the size, so coordinates are pixels at the picture's own size. When a frame
  // crops it, the top and the horizontal middle are kept.
  const size = `width="${width}" height="${height}" viewBox="0 0 ${width} ${height}"`
  // Put into a frame of another shape, a picture fills it.
  return `<svg xmlns="http://www.w3.org/2000/svg" ${size} preserveAspectRatio="xMidYMin slice"><defs>${lights}${defs}</defs>${body}</svg>`
}

/** Puts a drawing, made around the point 0,0, somewhere on a picture. */
export function place(drawing: string, x: number, y: number, scale = 1, turn = 0) {
  // SVG applies these from right to left: scale, turn, then move. So x and y are not scaled
  // themselves; at 400,540 with scale 2.1, the point 10,0 lands on 421,540.
  return `<g transform="translate(${x} ${y}) rotate(${turn}) scale(${scale})">${drawing}</g>`
}

/** The same for a thing that throws its shadow on what is behind it. */
export const lay = (drawing: string, x: number, y: number, scale = 1, turn = 0) =>
  `<g filter="url(#drop)">${place(drawing, x, y, scale, turn)}</g>`

/** A filled outline with light on it. */
export function solid(outline: string, colour: string, light: 'light' | 'sheen' = 'light') {
  // The same outline is painted again with a mostly transparent gradient. It spans the shape's own
  // bounding box, so each shape is lit from its left edge to its right, and it turns with the
  // shape.
  return `<path d="${outline}" fill="${colour}"/><path d="${outline}" fill="url(#${light})"/>`
}

/**
 * Without the empty fill, SVG would fill even an open path in black. The text in extra goes into
 * the tag unchanged, as attributes.
 */
export function line(path: string, colour: string, width = 1.5, extra = '') {
  return `<path d="${path}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${extra}/>`
}

/** Folds, seams and edges: darker or lighter than what they lie on. */
export const fold = (path: string, width = 1.5) => line(path, '#000', width, 'opacity=".16"')
export const shine = (path: string, width = 2) => line(path, '#fff', width, 'opacity=".45"')

/**
 * Here x and y are the upper left corner, while an oval takes its centre.
 */
export const box = (x: number, y: number, width: number, height: number, fill: string, extra = '') =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${fill}" ${extra}/>`
/**
 * Takes full width and height and halves them: 130 by 26 becomes radii of 65 and 13.
 */
export const oval = (x: number, y: number, width: number, height: number, fill: string, extra = '') =>
  `<ellipse cx="${x}" cy="${y}" rx="${width / 2}" ry="${height / 2}" fill="${fill}" ${extra}/>`
/**
 * Flat unless told otherwise: a width of 400 gives a height of 50.
 */
export const shadow = (x: number, y: number, width: number, height = width / 8) =>
  oval(x, y, width, height, '#000', 'opacity=".22" filter="url(#blur)"')

const entities: Record<string, string> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;' }
/**
 * Replaces in one pass, so the ampersand of a new entity is not escaped again. Apostrophes stay,
 * so attributes holding such text need double quotes.
 */
export const escapeText = (text: string) => text.replace(/[&<>"]/g, sign => entities[sign] ?? '')

export interface Lettering {
  size: number
  colour?: string
  font?: 'serif' | 'sans'
  /**
   * The fonts loaded in outlines.ts come in 400 and 600.
   */
  weight?: number
  anchor?: 'start' | 'middle' | 'end'
  spacing?: number
  italic?: boolean
}

export function text(words: string, x: number, y: number, lettering: Lettering) {
  const { size, colour = '#222', font = 'sans', weight = 400, anchor = 'middle', spacing = 0, italic } = lettering
  // Must equal the family names inside the font files of outlines.ts, as system fonts are switched
  // off there.
  const family = font === 'serif' ? 'Bodoni Moda' : 'Jost'
  return `<text x="${x}" y="${y}" font-family="${family}" font-size="${size}" font-weight="${weight}" fill="${colour}"
    text-anchor="${anchor}" letter-spacing="${spacing}" ${italic ? 'font-style="italic"' : ''}>${escapeText(words)}</text>`
}
