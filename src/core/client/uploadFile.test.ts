import { filePart } from '@/platform/media/filePart'
import { transport } from './send'
import { uploadFile } from './uploadFile'

jest.mock('@/platform/media/filePart')

const answer = (data: object) => ({ status: 200, headers: {}, data: { data } })

test.each([
  ['a whole address', { path: 'https://media/x.png' }, 'https://media/x.png'],
  ['a path', { path: '/x.png', scheme: 'http', domain: 'media' }, 'http://media/x.png'],
])('a file is found again by %s in the answer', async (_, data, address) => {
  jest.mocked(filePart).mockResolvedValue({ part: new Blob(), size: 1 })
  jest.spyOn(transport, 'request').mockResolvedValue(answer(data))
  expect(await uploadFile({ path: 'x.png', type: 'image/png' })).toMatchObject({ address })
})

test('a long video gets the time that a slow connection needs', async () => {
  const size = 200 * 1024 * 1024
  jest.mocked(filePart).mockResolvedValue({ part: new Blob(), size })
  const request = jest.spyOn(transport, 'request').mockResolvedValue(answer({ path: 'https://media/x.mp4' }))
  await uploadFile({ path: 'x.mp4', type: 'video/mp4' })

  const halfMegabitPerSecond = 500_000 / 8
  expect(request.mock.lastCall?.[0].timeout).toBeGreaterThan((size / halfMegabitPerSecond) * 1000)
})
