import { act, render } from '@testing-library/react-native'
import { hideAsync } from 'expo-splash-screen'
import { View } from 'react-native'
import { AppProviders } from './AppProviders'

jest.mock('expo-splash-screen', () => ({ hideAsync: jest.fn() }))
jest.mock('./firstScreenReady', () => ({ firstScreenReady: Promise.resolve() }))

test('the start picture goes each time that the phone draws the app', async () => {
  jest.useFakeTimers()
  for (const times of [1, 2]) {
    const app = render(
      <AppProviders>
        <View />
      </AppProviders>,
    )
    await act(() => jest.advanceTimersByTimeAsync(2000))
    expect(hideAsync).toHaveBeenCalledTimes(times)
    app.unmount()
  }
})
