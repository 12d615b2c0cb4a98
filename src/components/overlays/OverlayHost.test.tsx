import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { StyleSheet, Text } from 'react-native'
import { Provider } from 'react-redux'
import { rootStore, useAppSelector } from '@/store/rootStore'
import { setCurrentRouter } from '@/store/router'
import { Overlay } from './Overlay'
import { OverlayHost } from './OverlayHost'

const drawn = jest.fn()
function Content() {
  const [taps, setTaps] = useState(0)
  const route = useAppSelector(state => state.router.currentRouter)
  drawn()
  return <Text onPress={() => setTaps(taps + 1)}>{`${taps} taps on ${route}`}</Text>
}

test('a closed layer keeps its state and follows no change until it opens again', () => {
  const screenWith = (closed: boolean) => (
    <Provider store={rootStore}>
      <OverlayHost>
        <Overlay modal={!closed} closed={closed}>
          <Content />
        </Overlay>
      </OverlayHost>
    </Provider>
  )

  rootStore.dispatch(setCurrentRouter('Home'))
  const { rerender } = render(screenWith(false))
  fireEvent.press(screen.getByText('0 taps on Home'))

  rerender(screenWith(true))
  drawn.mockClear()
  act(() => void rootStore.dispatch(setCurrentRouter('Data')))
  rerender(screenWith(true))
  expect(drawn).not.toHaveBeenCalled()

  rerender(screenWith(false))
  expect(screen.getByText('1 taps on Data')).toBeVisible()
})

function Question() {
  const [isOpen, setIsOpen] = useState(true)
  return (
    <Overlay modal={isOpen} closed={!isOpen}>
      <Text onPress={() => setIsOpen(false)}>Sure</Text>
    </Overlay>
  )
}

test('what closes under the finger leaves its place covered until a second quick tap is over', () => {
  jest.useFakeTimers()
  render(
    <OverlayHost>
      <Question />
    </OverlayHost>,
  )
  const covered = () =>
    screen.UNSAFE_root.findAll(({ props }) => StyleSheet.flatten(props.style)?.left === 60).length > 0

  const button = screen.getByText('Sure')
  fireEvent(button, 'startShouldSetResponderCapture', { nativeEvent: { pageX: 100, pageY: 200 } })
  expect(covered()).toBe(false)
  fireEvent.press(button)
  act(() => jest.advanceTimersByTime(350))
  expect(covered()).toBe(true)
  act(() => jest.advanceTimersByTime(200))
  expect(covered()).toBe(false)
})
