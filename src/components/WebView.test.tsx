import { NavigationRouteContext } from '@react-navigation/native'
import { render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { rootStore } from '@/store/rootStore'
import { setLoginStatus, setTokenInfo } from '@/store/userInfo'
import { WebView } from './WebView'

jest.mock('@/core/setting', () => ({ setting: () => 'https://api.kelpa.test/main' }))

test.each([
  ['https://api.kelpa.test/terms', true],
  ['http://api.kelpa.test/terms', false],
  ['https://api.kelpa.test.evil.test/', false],
  ['https://api.kelpa.test@evil.test/', false],
  ['https://api.kelpa.test\\@evil.test/', false],
])('%s learns the access token: %s', (uri, learns) => {
  rootStore.dispatch(setLoginStatus('USERNAME_SIGN_IN'))
  rootStore.dispatch(setTokenInfo({ access_token: 'secret' }))
  render(
    <Provider store={rootStore}>
      <NavigationRouteContext.Provider value={{ key: '', name: 'HomeStack' }}>
        <WebView source={{ uri }} useheaders />
      </NavigationRouteContext.Provider>
    </Provider>,
  )
  expect(JSON.stringify(screen.toJSON()).includes('secret')).toBe(learns)
})
