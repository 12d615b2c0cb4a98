import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { Text } from 'react-native'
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
