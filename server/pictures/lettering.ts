/*
 * Composes complete SVG pictures around words: logos, banners, and the covers and pages of
 * lessons. Apart from the logo, they derive ground and ink from one named colour and place a piece
 * from drawPiece beside or below the text. Nothing measures the real width of letters: lines
 * breaks by number of characters and sizes are estimated from it, so limits, font sizes and row
 * distances belong together. Parts are joined in painting order, the ground first.
 */
import { drawPiece, type Piece } from './products'
import { box, type ColourName, colours, darker, lay, lighter, line, oval, svg, text } from './svg'

/** The name of a retailer as its logo, in one of a few hands. */
export function logo({ name }: { name: string }) {
  // The length of the name chooses the hand, so a name keeps its look without anything being
  // stored: nine letters give 9 % 4 = 1, the italic serif.
  const hand = name.length % 4
  // Up to nine letters keep the full 64; ten get 620 / 10 = 62. An empty name divides by zero, but
  // the minimum of Infinity and 64 is still 64.
  const size = Math.min(64, 620 / name.length)
  const words = [
    () => text(name.toUpperCase(), 210, 84, { size: size * 0.8, spacing: 5, weight: 500 }),
    () => text(name, 210, 88, { size: size * 1.1, font: 'serif', italic: true }),
    () => text(name.toLowerCase(), 210, 86, { size: size * 1.1, weight: 700, spacing: -1.5 }),
    () =>
      text(name.toUpperCase(), 210, 82, { size: size * 0.75, font: 'serif', spacing: 6 }) +
      line('M170 104 h80', '#222', 2),
  ]
  return svg(420, 140, box(0, 0, 420, 140, '#fff') + (words[hand]?.() ?? ''))
}

interface Banner {
  title: string
  subtitle: string
  piece: Piece
  colour: ColourName
  /** "wide" for the banners on top of a page, "card" and "tall" for campaigns, "page" for what follows a banner. */
  form?: 'wide' | 'strip' | 'card' | 'tall' | 'page'
}

const forms = {
  wide: { width: 1125, height: 636 },
  strip: { width: 1029, height: 390 },
  card: { width: 894, height: 642 },
  tall: { width: 879, height: 1125 },
  page: { width: 1125, height: 2400 },
}

export function banner({ title, subtitle, piece, colour, form = 'wide' }: Banner) {
  const { width, height } = forms[form]
  const ground = lighter(colours[colour], 0.62)
  const ink = darker(colours[colour], 0.72)
  // True for "tall" and "page", which put the piece below centred words; the other forms have it
  // on the right.
  const isUpright = height > width
  const centre = isUpright ? { x: width / 2, y: width * 0.78 } : { x: width * 0.76, y: height / 2 }
  const scale = Math.min(width, height) / (isUpright ? 330 : 290)
  const start = isUpright
    ? { x: width / 2, y: 130, anchor: 'middle' as const }
    : { x: width * 0.06, y: height * 0.44, anchor: 'start' as const }
  // a long title ends before the piece beside it
  const room = isUpright ? width * 0.9 : centre.x - scale * 90 - start.x
  // A card is shown so small that only a large title can be read.
  const isCard = form === 'card'
  // A word longer than 8 letters stays whole, and then sets the size of all rows through longest.
  const rows = isCard ? lines(title, 8) : [title]
  const longest = Math.max(...rows.map(row => row.length))
  // A letter counts as 0.6 of the font size in width. In the wide form room is about 590, so 20
  // letters get 590 / 12 = 49, while 12 letters are held at 1125 × 0.072 = 81.
  const size = Math.min(height * 0.17, width * (isUpright ? 0.11 : isCard ? 0.1 : 0.072), room / (longest * 0.6))
  // Centres the rows of a card: 0.35 brings a baseline below the middle, and each further row
  // lifts the first by half the row distance of 1.1. Two rows stand at -0.2 and 0.9 sizes from the
  // middle.
  const top = isCard ? height / 2 + size * (0.35 - (rows.length - 1) * 0.55) : start.y

  return svg(
    width,
    height,
    box(0, 0, width, height, ground) +
      oval(centre.x, centre.y, scale * 270, scale * 270, lighter(ground, 0.55)) +
      oval(centre.x + scale * 86, centre.y - scale * 92, scale * 46, scale * 46, colours[colour]) +
      lay(drawPiece(piece, colour), centre.x, centre.y, scale, -6) +
      rows
        .map((row, index) =>
          text(row, start.x, top + index * size * 1.1, {
            size,
            font: 'serif',
            colour: ink,
            anchor: start.anchor,
            weight: 600,
          }),
        )
        .join('') +
      text(isCard ? '' : subtitle, start.x, start.y + size * 0.9, {
        size: size * 0.42,
        colour: ink,
        anchor: start.anchor,
        spacing: 1,
      }) +
      (form === 'page' ? steps(width, width * 1.5, ink) : ''),
  )
}

const steps = (width: number, top: number, ink: string) =>
  ['Pick what you love', 'Share your own link', 'Earn on every order']
    .map((step, index) => {
      // Boxes of 170 at a distance of 210 leave 40 between them. With the page's top of 1687.5 the
      // third ends at 2277.5, within the height of 2400.
      const y = top + index * 210
      return (
        box(80, y, width - 160, 170, '#fff', 'rx="24"') +
        text(`${index + 1}`, 170, y + 112, { size: 78, font: 'serif', colour: ink }) +
        text(step, 250, y + 104, { size: 46, colour: ink, anchor: 'start' })
      )
    })
    .join('')

interface LessonPicture {
  number: number
  title: string
  colour: ColourName
  piece: Piece
}

interface LessonPage {
  heading: string
  points: string[]
  colour: ColourName
  piece: Piece
}

/** The cover of a bootcamp lesson. */
export function lesson({ number, title, colour, piece }: LessonPicture) {
  const ground = darker(colours[colour], 0.35)
  // The title has room for three rows, at 236, 336 and 436, above the rule at 540. The piece is
  // cream for every lesson, as the ground already has the lesson's colour.
  return svg(
    1200,
    630,
    box(0, 0, 1200, 630, ground) +
      oval(985, 330, 620, 620, lighter(ground, 0.14)) +
      lay(drawPiece(piece, 'cream'), 985, 330, 2, 8) +
      text(`LESSON ${number}`, 76, 112, {
        size: 30,
        spacing: 8,
        colour: lighter(colours[colour], 0.6),
        anchor: 'start',
      }) +
      lines(title, 14)
        .map((words, index) =>
          text(words, 72, 236 + index * 100, { size: 92, font: 'serif', colour: '#fff', anchor: 'start' }),
        )
        .join('') +
      line('M76 540 h120', '#fff', 5) +
      text('KELPA BOOTCAMP', 222, 551, { size: 28, spacing: 5, colour: '#fff', anchor: 'start' }),
  )
}

export function lessonPage({ heading, points, colour, piece }: LessonPage) {
  const ground = lighter(colours[colour], 0.8)
  const ink = darker(colours[colour], 0.75)
  const headingLines = lines(heading, 18)
  // The baseline of the next point, which the map below moves on while it draws, so the points
  // must be handled in order. Two rows of heading start it at 230 + 208 = 438.
  let y = 230 + headingLines.length * 104
  const body = points.map((point, index) => {
    const rows = lines(point, 34).map((words, row) =>
      text(words, 200, y + row * 64, { size: 50, colour: ink, anchor: 'start' }),
    )
    // Text stands on y, so the disc is centred 17 higher, around the middle of the number.
    const mark = oval(120, y - 17, 80, 80, colours[colour])
    const number = text(`${index + 1}`, 120, y, { size: 46, colour: '#fff', weight: 700 })
    // Moves on only after mark and number have used y: a point of two rows takes 128 + 70 = 198.
    y += rows.length * 64 + 70
    return mark + number + rows.join('')
  })

  return svg(
    1080,
    1440,
    box(0, 0, 1080, 1440, ground) +
      oval(800, 1160, 480, 480, lighter(ground, 0.5)) +
      lay(drawPiece(piece, colour), 800, 1160, 1.4, -6) +
      headingLines
        .map((words, index) =>
          text(words, 80, 180 + index * 104, { size: 94, font: 'serif', colour: ink, anchor: 'start' }),
        )
        .join('') +
      body.join(''),
  )
}

/** Breaks a text between words. */
function lines(words: string, length: number) {
  // Fills each row as far as it goes: with a length of 14, "Share your own link" becomes "Share
  // your own" and "link". An empty text still gives one empty row, so callers can count on a first
  // one.
  const broken: string[] = []
  for (const word of words.split(' ')) {
    const last = broken.at(-1)
    if (last !== undefined && `${last} ${word}`.length <= length) broken[broken.length - 1] = `${last} ${word}`
    else broken.push(word)
  }
  return broken
}
