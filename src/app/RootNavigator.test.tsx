import { NavigationContainer } from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { Provider } from 'react-redux'
import { reportMistake } from '@/platform/system/crash'
import { rootStore } from '@/store/rootStore'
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
    },
  }
})
jest.mock('@/platform/system/crash', () => ({ reportMistake: jest.fn() }))

const mistake = new Error('drawn wrongly')
const press = (name: string) => fireEvent.press(screen.getByRole('button', { name }))

async function openBroken(name: 'Terms' | 'SignIn' | 'EditCollections') {
  jest.spyOn(console, 'error').mockImplementation(() => {})
  mockDraw.mockImplementation(() => {
    throw mistake
  })
  render(
    <Provider store={rootStore}>
      <NavigationContainer ref={navigation}>
        <RootNavigator />
      </NavigationContainer>
    </Provider>,
  )
  await act(async () => navigation.navigate(name))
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
    expect(screen.getByText('Something went wrong')).toBeVisible()
    mockDraw.mockReturnValue(null)
    press('Refresh')
    expect(screen.queryByText('Something went wrong')).toBeNull()
  })
})

test('a header whose pieces fail still leads back', async () => {
  await openBroken('EditCollections')
  press('Back')
  expect(navigation.getCurrentRoute()?.name).toBe('Home')
})
