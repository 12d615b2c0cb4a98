import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { VerificationCodeInput } from './VerificationCodeInput'

function CodeField() {
  const [code, setCode] = useState(['', '', '', ''])
  return <VerificationCodeInput code={code} onChange={setCode} onSubmit={() => {}} />
}

test.each(['before', 'after'])('a key counts once where the phone tells of it %s its text', when => {
  render(<CodeField />)
  const box = (place: number) => screen.getByLabelText(`Digit ${place} of 4`)
  const press = (place: number, key: string, text: string) => {
    const event = { nativeEvent: { key }, preventDefault: () => {} }
    const told = [() => fireEvent(box(place), 'keyPress', event), () => fireEvent.changeText(box(place), text)]
    for (const tell of when === 'before' ? told : told.reverse()) tell()
  }
  const code = () => screen.getAllByLabelText(/^Digit/).map(({ props }) => props.value)

  press(1, '1', '1')
  press(2, '2', '2')
  press(3, '3', '3')
  expect(code()).toEqual(['1', '2', '3', ''])
  fireEvent(box(3), 'focus')
  press(3, 'Backspace', '')
  expect(code()).toEqual(['1', '2', '', ''])
  press(2, '4', '24') // the cursor stands before the gap
  expect(code()).toEqual(['1', '2', '4', ''])
})

test('digits that a busy phone tells of at once all count', () => {
  render(<CodeField />)
  const box = screen.getByLabelText('Digit 1 of 4')
  act(() => {
    fireEvent.changeText(box, '1')
    fireEvent.changeText(box, '12')
    fireEvent.changeText(box, '123')
  })
  expect(screen.getAllByLabelText(/^Digit/).map(({ props }) => props.value)).toEqual(['1', '2', '3', ''])
})
