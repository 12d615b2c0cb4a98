import { useEffect, useRef } from 'react'
import { StyleSheet, TextInput, type TextInputKeyPressEvent, View } from 'react-native'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'

interface VerificationCodeInputProps {
  /** One digit for each box, or nothing. */
  code: string[]
  onChange: (code: string[]) => void
  onSubmit: () => void
  /** Takes the focus whenever there is no digit yet, or none any more. */
  autoFocus?: boolean
}

/** A box for each digit; the focus follows what is typed and deleted. */
export function VerificationCodeInput({ code, onChange, onSubmit, autoFocus = false }: VerificationCodeInputProps) {
  const boxes = useRef<(TextInput | null)[]>([])
  const focus = (place: number) => boxes.current[place]?.focus()

  const isWaiting = autoFocus && !code.some(Boolean)
  useEffect(() => {
    if (isWaiting) boxes.current[0]?.focus()
  }, [isWaiting])

  const change = (place: number, text: string) => {
    if (/\D/.test(text)) return
    const next = [...code]
    next[place] = text
    onChange(next)
    if (text) focus(place + 1)
    else focus(next.some(Boolean) ? place - 1 : 0)
  }

  // Browsers are told not to do it as well: it would happen in the box that gets the focus.
  const press = (place: number, event: TextInputKeyPressEvent) => {
    const { key } = event.nativeEvent
    if (key === 'Backspace') {
      // Wherever the cursor stands; after typing that is the empty box behind the last digit.
      event.preventDefault()
      change(code[place] || place === 0 ? place : place - 1, '')
    } else if (/^\d$/.test(key) && code[place] && code[place + 1] === '') {
      // After a deletion the cursor stands in a full box, before the gap.
      event.preventDefault()
      change(place + 1, key)
    }
  }

  return (
    <View style={styles.row}>
      {code.map((digit, place) => (
        <TextInput
          // biome-ignore lint/suspicious/noArrayIndexKey: the boxes keep their places
          key={place}
          ref={box => {
            boxes.current[place] = box
          }}
          accessibilityLabel={`Digit ${place + 1} of ${code.length}`}
          value={digit}
          maxLength={1}
          keyboardType="number-pad"
          autoComplete="off"
          onChangeText={text => change(place, text)}
          onKeyPress={event => press(place, event)}
          onSubmitEditing={onSubmit}
          style={styles.box}
        />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  box: {
    ...FONTS.SFProText500,
    width: pt(72),
    height: pt(80),
    marginHorizontal: pt(8),
    paddingHorizontal: 0,
    paddingVertical: 0,
    borderRadius: pt(8),
    textAlign: 'center',
    fontSize: pt(48),
    color: COLORS.weightBlack,
    backgroundColor: COLORS.gray8,
  },
})
