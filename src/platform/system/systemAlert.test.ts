import { Alert, AppState } from 'react-native'
import { systemAlert } from './systemAlert'

test('a question that comes up in the background is asked once, when the creator is back', () => {
  const ask = jest.spyOn(Alert, 'alert').mockImplementation()
  const listen = jest.spyOn(AppState, 'addEventListener')
  const watch = { remove: jest.fn() }
  listen.mockReturnValue(watch as never)
  AppState.currentState = 'background'
  systemAlert({ title: 'Try again?', buttons: [] })
  expect(ask).not.toHaveBeenCalled()

  listen.mock.calls[0]?.[1]('active')
  expect(ask).toHaveBeenCalledTimes(1)
  expect(watch.remove).toHaveBeenCalled()
})
