import { Resvg } from '@resvg/resvg-js'
import { render } from '@testing-library/react-native'
import { __iconNode as tag } from 'lucide-react-native/icons/id-card'
import { __iconNode as box } from 'lucide-react-native/icons/package'
import { __iconNode as percent } from 'lucide-react-native/icons/percent'
import createLucideIcon, { inOnePiece, type Shape } from './createLucideIcon'

const draw = (shapes: string) =>
  new Resvg(
    `<svg xmlns="http://www.w3.org/2000/svg" width="96" height="96" viewBox="0 0 24 24" fill="none" stroke="#000" stroke-width="2" stroke-linecap="round" stroke-linejoin="round">${shapes}</svg>`,
  ).render().pixels

test.each([
  ['circles and a line', percent],
  ['a polyline', box],
  ['a rectangle with round corners', tag],
])('an icon with %s looks the same in one piece', (_, node) => {
  const shapes = node as unknown as Shape[]
  const asDrawn = draw(
    shapes
      .map(([name, { key, ...attributes }]) => {
        const texts = Object.entries(attributes).map(([attribute, value]) => `${attribute}="${value}"`)
        return `<${name} ${texts.join(' ')}/>`
      })
      .join(''),
  )
  const inOne = draw(`<path d="${inOnePiece(shapes)}"/>`)
  const different = inOne.filter((value, place) => Math.abs(value - (asDrawn[place] ?? 0)) > 40)
  expect(asDrawn.some(value => value > 0)).toBe(true)
  expect(different.length).toBeLessThan(20)
})

test('a phone draws it in one piece', () => {
  const Percent = createLucideIcon({ node: percent as unknown as Shape[] })
  const drawn = render(<Percent size={32} />)
  expect(JSON.stringify(drawn.toJSON())).toContain(inOnePiece(percent as unknown as Shape[]))
})
