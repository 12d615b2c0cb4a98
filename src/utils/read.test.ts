import { flag, listOf, mapOf, maybe, number, oneOf, recordOf, text } from './read'

interface Dress {
  title: string
  price: { cents: number; currency?: string }
  sizes: string[]
  status: 'Draft' | 'Published'
  isSaved: boolean
  clicks: Record<string, number>
}

const dress = recordOf<Dress>({
  title: text,
  price: recordOf<Dress['price']>({ cents: number, currency: maybe(text) }),
  sizes: listOf(text),
  status: oneOf('Draft', 'Published'),
  isSaved: flag,
  clicks: mapOf(number),
})

const empty = { title: '', price: { cents: 0 }, sizes: [], status: 'Draft', isSaved: false, clicks: {} }

test.each([
  ['null', null, empty],
  ['a list', [null], empty],
  ['a record without fields', {}, empty],
  ['values of other kinds', { title: {}, price: null, sizes: 'M', status: 3, isSaved: 'yes', clicks: [1] }, empty],
  [
    'nulls deep inside',
    { title: 7, price: { cents: '4999', currency: null }, sizes: [null, 'M'], isSaved: 'true', clicks: { Mon: null } },
    { ...empty, title: '7', price: { cents: 4999 }, sizes: ['M'], isSaved: true, clicks: { Mon: 0 } },
  ],
  ['a field that this version does not know', { ...empty, colour: 'sage' }, { ...empty, colour: 'sage' }],
])('%s becomes a record that screens can rely on', (_, answer, read) => {
  expect(dress(answer)).toStrictEqual(read)
})
