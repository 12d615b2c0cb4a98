import * as accessories from './accessories'
import * as clothes from './clothes'
import { box, type ColourName, colours, lay, lighter, oval, svg } from './svg'

const pieces = { ...clothes, ...accessories }
export type Piece = keyof typeof pieces

const isClothing = (piece: Piece) => piece in clothes

/** Clothes are photographed upright, everything else in a square. */
export const productSize = (piece: Piece) =>
  isClothing(piece) ? { width: 900, height: 1200 } : { width: 1000, height: 1000 }

export const drawPiece = (piece: Piece, colour: ColourName) => pieces[piece](colours[colour])

/** View 0 is the plain one that shops start with, 1 stands on a stage, 2 is a close-up. */
export function productPicture({ piece, colour, view }: { piece: Piece; colour: ColourName; view: number }) {
  const { width, height } = productSize(piece)
  const middle = width / 2
  const drawing = drawPiece(piece, colour)
  const scale = isClothing(piece) ? 4.1 : 3.6

  if (view === 1) {
    const backdrop = lighter(colours[colour], 0.68)
    return svg(
      width,
      height,
      box(0, 0, width, height, backdrop) +
        `<path d="M${middle - 330} ${height} V430 C${middle - 330} 60 ${middle + 330} 60 ${middle + 330} 430 V${height} Z" fill="${lighter(backdrop, 0.5)}"/>` +
        oval(middle, height - 110, width * 0.82, 130, lighter(backdrop, 0.2)) +
        lay(drawing, middle, height / 2 + 20, scale * 0.86),
    )
  }
  if (view === 2) {
    return svg(
      width,
      height,
      box(0, 0, width, height, '#efece7') + lay(drawing, middle + 40, height * 0.62, scale * 1.9, -8),
    )
  }
  // the ground of the app's own frames, which show a square picture whole
  return svg(width, height, box(0, 0, width, height, '#f7f7f7') + lay(drawing, middle, height / 2, scale))
}
