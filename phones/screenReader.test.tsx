import { CommonActions } from '@react-navigation/native'
import { cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { AccessibilityInfo, Alert, DeviceEventEmitter, Platform } from 'react-native'
import { openAppOnServices } from '@/actions/appOnServices.fake'
import { navigation } from '@/app/navigation'
import { installedApp, step } from './phone'

const isIphone = Platform.OS === 'ios'

/** What a phone makes of a double tap on a button that nobody can see. */
const doubleTap = (name: string) =>
  step(() => {
    const [button = screen.root] = screen.getAllByLabelText(name)
    if (isIphone) fireEvent(button, 'accessibilityTap')
    else fireEvent(button, 'accessibilityAction', { nativeEvent: { actionName: 'activate' } })
  })

const goBack = () =>
  step(() => {
    if (isIphone) fireEvent(screen.getByText('Share my collection'), 'accessibilityEscape')
    else DeviceEventEmitter.emit('hardwareBackPress')
  })

/** Where the reader is led once everything stands still. */
async function readerPlace() {
  const lead = jest.mocked(AccessibilityInfo.sendAccessibilityEvent)
  await waitFor(() => expect(lead).toHaveBeenCalled(), { timeout: 10_000 })
  const view = lead.mock.lastCall?.[0]
  lead.mockClear()
  return screen.UNSAFE_root.find(({ parent }) => parent?.instance === view)
}

test('who only listens can sort, share and delete collections, and hears where she is', async () => {
  const alert = jest.spyOn(Alert, 'alert').mockReturnValue()
  const said = jest.mocked(AccessibilityInfo.announceForAccessibilityWithOptions)
  const App = await installedApp()
  const app = await openAppOnServices()
  app.comeBackAs('u-ana')
  render(<App />)
  await step()
  await readerPlace() // Home's, which would pass for that of the next screen
  await step(() => navigation.dispatch(CommonActions.navigate('BioCollections')))
  expect(await readerPlace()).toHaveTextContent('Collections')

  const names = () => screen.getAllByText(/^(Summer|Gifts)$/).map(({ props }) => props.children)
  const [first, second] = names()
  await doubleTap('Move down')
  expect(names()).toEqual([second, first])
  expect(said.mock.lastCall?.[0]).toBe('2 of 2')

  await doubleTap('Share')
  expect(await readerPlace()).toHaveTextContent('Share my collection')
  expect(screen.getAllByRole('header', { name: 'Share my collection' })).toHaveLength(1)
  await goBack()
  expect(await readerPlace()).toHaveAccessibleName('Share')

  await doubleTap('Delete')
  expect(alert.mock.lastCall?.[0]).toBe(`Delete collection ${second} ?`)
  await step(cleanup)
  await app.close()
})
