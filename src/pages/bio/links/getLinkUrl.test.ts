import { getLinkUrl } from './getLinkUrl'

test.each([
  ['ana.example/letter', 'https://ana.example/letter'],
  [' ana.example', 'https:// ana.example'],
  ['http://ana.example', 'http://ana.example'],
  ['ana@example.com', 'ana@example.com'],
  ['tiktok.com/@ana', 'https://tiktok.com/@ana'],
  ['ana.example?next=http://other.example', 'ana.example?next=http://other.example'],
  [' https:// ', ''],
  ['  ', ''],
  ["javascript:open('https://ana.example')", "https://javascript:open('https://ana.example')"],
  [' JavaScript :alert("@")', 'https:// JavaScript :alert("@")'],
  ['data:text/html,a@b', 'https://data:text/html,a@b'],
])('"%s" is stored as "%s"', (typed, address) => {
  expect(getLinkUrl(typed)).toBe(address)
})
