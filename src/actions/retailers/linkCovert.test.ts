import { _post } from '@/core/client/client'
import { resetLinkCard, setCovertFailed } from '@/store/linkCovert'
import { rootStore } from '@/store/rootStore'
import { getConvertResult } from './linkCovert'

jest.mock('@/core/client/client', () => ({ _post: jest.fn() }))

const { dispatch, getState } = rootStore
const answer = { data: { shortUrl: 'https://kelpa.test/1', sku: { price: { price: 0 } }, commission: {} } }

test('a link takes an earlier refusal away, and comes no more once the card was emptied', async () => {
  let arrive = () => {}
  jest.mocked(_post).mockImplementation(() => new Promise(resolve => (arrive = () => resolve(answer as never))))
  const first = dispatch(getConvertResult({ url: ' https://shop.test/1\n' })) // as it was pasted
  dispatch(setCovertFailed(true))
  arrive()
  await first
  expect(getState().linkCovert).toMatchObject({ covertSuccess: true, covertFailed: false, fetchingConvert: false })
  expect(_post).toHaveBeenCalledWith(expect.objectContaining({ productUrl: 'https://shop.test/1' }), expect.anything())

  const second = dispatch(getConvertResult({ url: 'https://shop.test/2' }))
  dispatch(resetLinkCard())
  arrive()
  await second
  expect(getState().linkCovert).toMatchObject({ covertSuccess: false, covertProductInfo: {} })
})
