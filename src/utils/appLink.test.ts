import { getFirstRouter, getParams, getRouter } from './appLink'

test.each([
  ['duvizizovov://Product/ProductSecond?source=email&title=Summer%20Sale', 'Product', 'ProductSecond'],
  ['https://app.test/open?routerName=Retailers/RetailersDetail&source=email', 'Retailers', 'RetailersDetail'],
  ['https://app.test/open?source=email', '', ''],
  ['duvizizovov://Home', 'Home', 'Home'],
  ['duvizizovov:///Home', '/Home', '/Home'],
])('%s opens %s, then %s', (link, first, last) => {
  expect([getFirstRouter(link), getRouter(link)]).toEqual([first, last])
})

test('a query is read as it stands; of equal keys the last one counts', () => {
  expect(getParams('x://y?title=Summer%20Sale&a=1&a=2&flag&k=x=y&filter.brand=Zoe&ids[1]=7')).toEqual({
    title: 'Summer%20Sale',
    a: '2',
    flag: undefined,
    k: 'x',
    filter: { brand: 'Zoe' },
    ids: [undefined, '7'],
  })
})

test.each(['__proto__.polluted', 'constructor.prototype.polluted', 'a.__proto__.polluted', '__proto__[polluted]'])(
  'a link cannot reach built-in objects by %s',
  key => {
    getParams(`duvizizovov://Home?${key}=yes`)
    expect(Object.hasOwn(Object.prototype, 'polluted')).toBe(false)
  },
)
