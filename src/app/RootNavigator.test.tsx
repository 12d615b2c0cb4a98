import { NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { reportMistake } from '@/platform/system/crash'
import { showLoading } from '@/store/loading'
import { forgetAccount } from '@/store/rootReducer'
import { rootStore } from '@/store/rootStore'
import { setLoginStatus, setTokenInfo } from '@/store/userInfo'
import { navigation } from './navigation'
import { RootNavigator } from './RootNavigator'

const mockDraw = jest.fn()
jest.mock('./routes', () => {
  const Nothing = () => null
  const Piece = () => mockDraw()
  return {
    tabs: { Home: { component: Nothing, header: null } },
    routes: {
      Terms: { component: Piece },
      SignIn: { component: Piece, options: { headerShown: false } },
      EditCollections: { component: Nothing, header: { left: async () => Piece, right: async () => Piece } },
      BioCollections: { component: Nothing, accountOnly: true },
      AddPostToCollection: { component: Nothing, accountOnly: true, continues: true },
    },
  }
})
jest.mock('@/platform/system/crash', () => ({ reportMistake: jest.fn() }))
jest.mock('@/platform/system/startAnew', () => ({ startAnew: jest.fn() }))

const mistake = new Error('drawn wrongly')
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))

const open = (name: 'Terms' | 'SignIn' | 'EditCollections' | 'BioCollections' | 'AddPostToCollection') =>
  act(async () => navigation.navigate(name))

const openApp = () =>
  render(
    <Provider store={rootStore}>
      <NavigationContainer ref={navigation}>
        <RootNavigator />
      </NavigationContainer>
    </Provider>,
  )

async function openBroken(name: 'Terms' | 'SignIn' | 'EditCollections') {
  jest.spyOn(console, 'error').mockImplementation(() => {})
  mockDraw.mockImplementation(() => {
    throw mistake
  })
  openApp()
  await open(name)
  expect(reportMistake).toHaveBeenLastCalledWith(mistake)
}

describe.each(['Terms', 'SignIn'] as const)('a screen that fails (%s)', name => {
  test('can be left', async () => {
    await openBroken(name)
    press('Back')
    expect(navigation.getCurrentRoute()?.name).toBe('Home')
  })

  test('can be drawn again', async () => {
    await openBroken(name)
    press('Refresh')
    expect(screen.getByText('SOMETHING WENT WRONG')).toBeVisible()
    mockDraw.mockReturnValue(null)
    press('Refresh')
    expect(screen.queryByText('SOMETHING WENT WRONG')).toBeNull()
  })
})

test('a header whose pieces fail still leads back', async () => {
  await openBroken('EditCollections')
  press('Back')
  expect(navigation.getCurrentRoute()?.name).toBe('Home')
})

test.each(['Home', 'Terms'] as const)('%s shows that the creator waits for something there', async name => {
  openApp()
  if (name !== 'Home') await open(name)
  act(() => void rootStore.dispatch(showLoading({ id: 'one', screen: name })))
  expect(screen.getByLabelText('Loading')).toBeVisible()
})

const signIn = (user_id: string) => {
  rootStore.dispatch(setTokenInfo({ user_id }))
  rootStore.dispatch(setLoginStatus('USERNAME_SIGN_IN'))
}

test.each([
  ['the same creator finds the screen on which it began', 'ana', 'BioCollections'],
  ['another creator finds nothing of hers', 'nina', 'Home'],
])('after a session that ended in the middle of something, %s', async (_, next, screenThen) => {
  signIn('ana')
  openApp()
  await open('BioCollections')
  await open('AddPostToCollection')
  act(() => void rootStore.dispatch(forgetAccount()))
  await open('SignIn')
  act(() => signIn(next))
  await act(async () => navigation.goBack())
  expect(navigation.getCurrentRoute()?.name).toBe(screenThen)
})

test('a push over the login, to a screen that lies below, asks for the login too, and only once', async () => {
  signIn('ana')
  openApp()
  for (const name of ['BioCollections', 'Terms'] as const) await open(name)
  act(() => void rootStore.dispatch(forgetAccount()))
  await open('SignIn')
  await open('BioCollections')
  expect(navigation.getCurrentRoute()?.name).toBe('SignIn')
  await act(async () => navigation.goBack())
  expect(navigation.getCurrentRoute()?.name).toBe('Home')
})
