import { Outline } from '@/platform/views/Outline'

export type Shape = [name: string, attributes: Record<string, string>]

interface IconProps {
  size?: number
  color?: string
  fill?: string
  strokeWidth?: number
}

/**
 * Makes the components of lucide's icons in the place of lucide's own function (see `metro.config.js`), which draws each
 * line of an icon by itself: the tiles of a shop then consist of icons for the most part.
 */
export default function createLucideIcon({ node }: { node: Shape[] }) {
  const path = inOnePiece(node)
  return ({ size = 24, color = 'black', fill, strokeWidth = 2 }: IconProps) => (
    <Outline {...{ path, size, color, fill, strokeWidth }} />
  )
}

export const inOnePiece = (shapes: Shape[]) => shapes.map(pathOf).join('')

function pathOf([name, attributes]: Shape) {
  const [x, y, width, height, rx, cx, cy, r] = NUMBERS.map(attribute => Number(attributes[attribute] ?? 0)) as Numbers
  switch (name) {
    case 'circle':
      return `M${cx - r} ${cy}a${r} ${r} 0 1 1 ${2 * r} 0a${r} ${r} 0 1 1 ${-2 * r} 0`
    case 'line':
      return `M${attributes.x1} ${attributes.y1}L${attributes.x2} ${attributes.y2}`
    case 'polyline':
      return `M${attributes.points}`
    case 'rect': {
      const turn = (right: number, down: number) => `a${rx} ${rx} 0 0 1 ${right} ${down}`
      const sides = [`h${width - 2 * rx}`, `v${height - 2 * rx}`, `h${2 * rx - width}`, `v${2 * rx - height}`]
      const corners = [turn(rx, rx), turn(-rx, rx), turn(-rx, -rx), turn(rx, -rx)]
      return `M${x + rx} ${y}${sides.map((side, index) => side + corners[index]).join('')}`
    }
    default:
      // begins where it says, not where the last shape has ended
      return `M0 0${attributes.d}`
  }
}

type Numbers = [number, number, number, number, number, number, number, number]
const NUMBERS = ['x', 'y', 'width', 'height', 'rx', 'cx', 'cy', 'r']
