/*
 * Checks card heights, column choice and the range of visible cards.
 */
import { cardHeight, cardsBetween, placeCards } from './masonry'

/**
 * Makes a card (390 - 6) / 2 - 12 = 180 wide, so a cover of 1080 by 1350 gives 225.
 */
const WINDOW = 390
const post = (width?: number, height?: number) => ({ type: 'Post', data: { cover: { width, height } } })
const product = { type: 'Product' }

test.each([
  ['a product, whatever its pictures', { ...product, data: { cover: { width: 10, height: 900 } } }, 298],
  ['a post as its cover', post(1080, 1350), 225],
  ['a post without sizes', post(), 180],
  [
    'a cover that lacks its height takes the picture’s',
    { ...post(1080), data: { cover: { width: 1080 }, sku: { resource: { medias: [{ detail: { height: 540 } }] } } } },
    90,
  ],
])('height of %s', (_, entry, height) => {
  expect(cardHeight(entry as never, WINDOW)).toBe(height)
})

// After three products the left column ends at 596 and the right at 298, so the post and the last
// product both go right, ending at 821.
test('a card goes to the shorter column, to the left one when they are even', () => {
  const { places, height } = placeCards([product, product, product, post(1080, 1350), product], entry =>
    cardHeight(entry, WINDOW),
  )
  expect(places.map(card => `${card.column} ${card.top}`)).toEqual([
    'left 0',
    'right 0',
    'left 298',
    'right 298',
    'right 523',
  ])
  expect(height).toBe(821)
  // Card 2 is the first to end below 300, card 4 the first to begin below 520; `end` is exclusive.
  expect(cardsBetween(places, 300, 520)).toEqual({ first: 2, end: 4 })
})
