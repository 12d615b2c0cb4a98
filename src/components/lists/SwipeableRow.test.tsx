import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { SwipeableRow } from './SwipeableRow'

test('a phone’s screen reader reaches the buttons of a closed row', () => {
  const remove = jest.fn()
  render(
    <SwipeableRow rightButtonOptions={{ title: 'Remove', width: 60, onPress: remove }}>
      <Text>Shoes</Text>
    </SwipeableRow>,
  )
  fireEvent(screen.getByLabelText('Remove'), 'accessibilityAction', { nativeEvent: { actionName: 'activate' } })
  expect(remove).toHaveBeenCalledTimes(1)
})
