import { NavigationContainer } from '@react-navigation/native'
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { _get, _post } from '@/core/client/client'
import { guestLogin } from '@/core/client/guestLogin'
import { rootStore } from '@/store/rootStore'
import { LOGIN_STATUS, setLoginStatus } from '@/store/userInfo'
import { RequestError } from '@/utils/RequestError'
import { AppTabNavigator } from './AppTabNavigator'

jest.mock('@/pages/home/Home', () => ({ Home: () => null }))
jest.mock('@/core/client/client', () => ({
  _get: jest.fn(),
  _post: jest.fn(),
  removePendingRequestImmediately: jest.fn(),
}))
jest.mock('@/core/client/guestLogin', () => ({ guestLogin: jest.fn() }))

const requests = () =>
  [...jest.mocked(_get).mock.calls, ...jest.mocked(_post).mock.calls].map(([options]) => options.apiUrl)

const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }), { currentTarget: null })

beforeEach(() => {
  jest.clearAllMocks()
  jest.mocked(_get).mockRejectedValue(new RequestError('offline'))
  jest.mocked(_post).mockRejectedValue(new RequestError('offline'))
  render(
    <Provider store={rootStore}>
      <NavigationContainer>
        <AppTabNavigator />
      </NavigationContainer>
    </Provider>,
  )
})

test('a tab loads its page each time somebody switches to it, not when it is pressed again', async () => {
  rootStore.dispatch(setLoginStatus(LOGIN_STATUS.USERNAME_SIGN_IN))
  press('Products')
  expect(screen.getByRole('button', { name: 'Products' })).toBeSelected()
  expect(requests()).toEqual([
    '/kelpa/v2/categories',
    '/kelpa/v1/banner/banners',
    '/kelpa/v1/banner/feeds/rule',
    '/kelpa/v2/product-gateway/search',
  ])

  press('Products')
  fireEvent(screen.getByRole('button', { name: 'Retailers' }), 'longPress')
  expect(requests()).toHaveLength(4)
  expect(rootStore.getState().editorPosition.currentProductEditPosition).toBe('FOR_KELPA_STORE')

  press('Retailers')
  // its code is fetched first, which a busy machine takes its time for
  await waitFor(() => expect(requests()).toContain('/kelpa/v2/banner/banners'), { timeout: 20_000 })
})

test('whoever is not signed in becomes a guest before the page loads', async () => {
  rootStore.dispatch(setLoginStatus(LOGIN_STATUS.NONE))
  let answer = () => {}
  jest.mocked(guestLogin).mockReturnValue(new Promise(resolve => (answer = () => resolve({} as never))))
  press('Retailers')
  await waitFor(() => expect(guestLogin).toHaveBeenCalled())
  expect(requests()).toEqual([])

  answer()
  await waitFor(() => expect(new Set(requests())).toEqual(new Set(['/kelpa/v2/banner/banners'])))
})
