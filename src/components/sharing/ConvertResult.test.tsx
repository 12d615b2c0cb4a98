import { act, render, screen } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { setConvertData } from '@/store/convert'
import { setCurrentProductEditPosition } from '@/store/editorPosition'
import { rootStore } from '@/store/rootStore'
import { convertAnswer } from '@/utils/answers/product'
import { ConvertResult } from './ConvertResult'

interface SheetProps {
  showSheet: boolean
  showModeRender: ReactNode
}
jest.mock('@/components/overlays/CActionSheet', () => ({
  CActionSheet: ({ showSheet, showModeRender }: SheetProps) => showSheet && showModeRender,
}))

const { dispatch } = rootStore
const medias = [{ detail: { originalUrl: 'https://shop.test/1.jpg' } }]

test.each([
  ['the store', 'FOR_KELPA_STORE', 'Boot', true],
  ['the retailers', 'FOR_REATILERS_SHOW', 'Boot', true],
  ['the bio page, which has a list to pick from', 'FOR_BIO', 'Boot', false],
  ['the bio page, where no product was found', 'FOR_BIO', '', true],
] as const)('the link of a shop page for %s', (_, position, title, isOffered) => {
  dispatch(setCurrentProductEditPosition(position))
  render(
    <Provider store={rootStore}>
      <ConvertResult address="https://shop.test" />
    </Provider>,
  )
  act(() => void dispatch(setConvertData(convertAnswer({ data: { sku: { title, resource: { medias } } } }))))
  expect(screen.queryAllByText('Copy link')).toHaveLength(isOffered ? 1 : 0)
})
