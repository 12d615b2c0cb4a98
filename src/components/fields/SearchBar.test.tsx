import { NavigationContext, NavigationRouteContext } from '@react-navigation/native'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { openRetailers } from '@/actions/retailers/openRetailers'
import { _get, _post } from '@/core/client/client'
import { setSearchProductListQuery } from '@/store/product'
import { rootStore } from '@/store/rootStore'
import { type LoginStatus, setLoginStatus } from '@/store/userInfo'
import type { Reader } from '@/utils/read'
import { SearchBar } from './SearchBar'

jest.mock('@/core/client/client')

const navigation = { navigate: jest.fn(), goBack: jest.fn() }

function openOn(name: string) {
  jest.clearAllMocks()
  const answer = async (_: object, read?: Reader<unknown>) => read?.({})
  jest.mocked(_get).mockImplementation(answer as never)
  jest.mocked(_post).mockImplementation(answer as never)
  render(
    <Provider store={rootStore}>
      <NavigationContext.Provider value={navigation as never}>
        <NavigationRouteContext.Provider value={{ key: '', name }}>
          <SearchBar />
        </NavigationRouteContext.Provider>
      </NavigationContext.Provider>
    </Provider>,
  )
  return screen.getByPlaceholderText('Search')
}

const search = (field: ReturnType<typeof openOn>, text: string) => {
  fireEvent.changeText(field, text)
  fireEvent(field, 'submitEditing')
}

test('a search for retailers opens their list, whose field shows it', () => {
  search(openOn('RetailersSearch'), 'shoes ') // keyboards add a blank after a suggested word
  expect(navigation.navigate).toHaveBeenCalledWith('Retailers')
  rootStore.dispatch(setLoginStatus('ANONYMOUS'))
  rootStore.dispatch(openRetailers()) // as the list does
  expect(jest.mocked(_get).mock.lastCall?.[0].data).toMatchObject({ query: 'shoes' })
  expect(openOn('Retailers').props.value).toBe('shoes')
})

test.each([
  ['the keys', (field: ReturnType<typeof openOn>) => fireEvent.changeText(field, '')],
  ['the clear button', () => fireEvent.press(screen.getByLabelText('Clear'))],
])('emptying the field of the results by %s leaves them once', (_, empty) => {
  rootStore.dispatch(setSearchProductListQuery('dress'))
  empty(openOn('ProductList'))
  expect(navigation.goBack).toHaveBeenCalledTimes(1)
})

test.each<[LoginStatus, boolean]>([
  ['USERNAME_SIGN_IN', true],
  ['ANONYMOUS', false],
])('%s: the search is remembered: %s', (status, remembered) => {
  rootStore.dispatch(setLoginStatus(status))
  search(openOn('KelpaStoreProductList'), 'dress')
  const sentTo = jest.mocked(_post).mock.calls.map(([{ apiUrl }]) => apiUrl)
  expect(sentTo).toContain('/kelpa/v2/product-gateway/search')
  expect(sentTo.includes('/kelpa/v2/productsrecentsearches')).toBe(remembered)
})
