import { fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { cardHeight } from '@/components/products/ProductCard'
import { ProductGrid } from '@/components/products/ProductGrid'
import { rootStore } from '@/store/rootStore'
import { product } from '@/utils/answers/product'
import { useSeenCards } from './useSeenCards'

const CARDS = [1, 2, 3, 4, 5, 6].map(id => product({ sku: { skuProductId: `p${id}`, title: `Product ${id}` } }))
const TAPS = { onOpen() {}, onHeart() {}, onAdd() {} }
const PLACE = { tab_name: 'Shoes', floor_title: 'Sale', floor_id: 'act1' }
const looked = jest.fn()

function List() {
  const onSeen = useSeenCards(CARDS, PLACE)
  looked.mockImplementation(onSeen)
  const paging = { refreshing: false, onRefresh() {}, onEndReached() {}, hasMore: false, fetchingLoadMore: false }
  return <ProductGrid data={CARDS} taps={TAPS} onSeen={looked} {...paging} />
}

test('cards count as seen within the window of their list, also the first ones once it has been scrolled', () => {
  jest.useFakeTimers()
  render(
    <Provider store={rootStore}>
      <List />
    </Provider>,
  )
  const height = 2.5 * cardHeight()
  const scrollTo = (y: number) =>
    fireEvent.scroll(screen.getByLabelText('Product 1'), {
      nativeEvent: { contentOffset: { y }, layoutMeasurement: { height } },
    })
  const seen = () => {
    jest.advanceTimersByTime(4000)
    return rootStore.getState().trackUtil.listTrackPending.map(({ spmCurr }) => spmCurr.split('.').at(-1))
  }

  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { height } } })
  expect(looked.mock.calls).toEqual([[0, height]])
  expect(seen()).toEqual([])
  scrollTo(40)
  scrollTo(0)
  expect(seen()).toEqual(['1', '2', '3', '4'])
})
