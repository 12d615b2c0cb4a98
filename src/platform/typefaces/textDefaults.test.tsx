import './textDefaults'
import { render, screen } from '@testing-library/react-native'
import { Text, TextInput } from 'react-native'

test("texts and text fields don't grow with the phone's text size", () => {
  const field = { current: null }
  render(
    <>
      <Text>Earnings</Text>
      <TextInput ref={field} placeholder="Name" />
    </>,
  )
  expect(screen.getByText('Earnings').props.allowFontScaling).toBe(false)
  expect(screen.getByPlaceholderText('Name').props.allowFontScaling).toBe(false)
  expect(field.current).not.toBeNull()
  expect(TextInput.State.currentlyFocusedInput).toBeDefined()
})
