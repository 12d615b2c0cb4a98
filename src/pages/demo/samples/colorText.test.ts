import { colorText } from './colorText'

test.each([
  ['#FFFFFF', 'rgb(255,255,255)', 'hsl(0,0%,100%)'],
  ['#000000', 'rgb(0,0,0)', 'hsl(0,0%,0%)'],
  ['#f00', 'rgb(255,0,0)', 'hsl(0,100%,50%)'],
  ['#00FF00', 'rgb(0,255,0)', 'hsl(120,100%,50%)'],
  ['#ff0080', 'rgb(255,0,128)', 'hsl(330,100%,50%)'],
  ['#336699', 'rgb(51,102,153)', 'hsl(210,50%,40%)'],
  ['#FF0001', 'rgb(255,0,1)', 'hsl(0,100%,50%)'],
])('%s is %s and %s', (hex, rgb, hsl) => {
  expect(colorText(hex, 'hex')).toBe(hex.toUpperCase())
  expect(colorText(hex, 'rgb')).toBe(rgb)
  expect(colorText(hex, 'hsl')).toBe(hsl)
})
