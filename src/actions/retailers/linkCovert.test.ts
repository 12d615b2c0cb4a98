import { appForEachTest } from '@/actions/appOnServices.fake'
import { setCovertFailed } from '@/store/linkCovert'
import { rootStore } from '@/store/rootStore'
import { clearLinkCard, getConvertResult } from './linkCovert'

const app = appForEachTest('u-ana')
const { dispatch, getState } = rootStore

test('a link takes an earlier refusal away, and comes no more once the card was emptied', async () => {
  await app.fail({ path: '/kelpa/v2/product-gateway/converts', delayMs: 100, times: 2 })
  const convert = () => dispatch(getConvertResult({ url: ' https://acmeshoes.example/p/runner\n' })) // as it was pasted

  const first = convert()
  dispatch(setCovertFailed(true))
  await first
  expect(getState().linkCovert).toMatchObject({ covertSuccess: true, covertFailed: false, fetchingConvert: false })

  const second = convert()
  dispatch(clearLinkCard())
  await second
  expect(getState().linkCovert).toMatchObject({ covertSuccess: false, covertFailed: false, covertProductInfo: {} })
})
