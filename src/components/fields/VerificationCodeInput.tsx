import { useEffect, useRef } from 'react'
import { StyleSheet, TextInput, type TextInputKeyPressEvent, View } from 'react-native'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { latinDigits } from '@/utils/latinDigits'

interface VerificationCodeInputProps {
  /** One digit for each box, or nothing. */
  code: string[]
  onChange: (code: string[]) => void
  onSubmit: () => void
  /** Takes the focus at once, not only when it has been emptied. */
  autoFocus?: boolean
}

/** A box for each digit; the focus follows what is typed and deleted. */
export function VerificationCodeInput({ code, onChange, onSubmit, autoFocus = false }: VerificationCodeInputProps) {
  const boxes = useRef<(TextInput | null)[]>([])
  /** The box with the focus, and the one that the next digit goes to: after a deletion that is the gap behind it. */
  const cursor = useRef({ box: 0, next: 0 })
  const moveTo = (box: number, next = box) => {
    cursor.current = { box, next }
    boxes.current[box]?.focus()
  }

  /** A busy phone tells of several digits at once, before the first of them is drawn. */
  const latest = useRef(code)
  latest.current = code

  const isEmpty = !code.some(Boolean)
  const takesFocus = useRef(autoFocus)
  // biome-ignore lint/correctness/useExhaustiveDependencies: only once the last digit has gone
  useEffect(() => {
    if (isEmpty && takesFocus.current) moveTo(0)
    takesFocus.current = true
  }, [isEmpty])

  const put = (place: number, digit: string) => {
    const next = [...latest.current]
    next[place] = digit
    latest.current = next
    onChange(next)
    return next
  }

  const remove = (place: number) => {
    const left = put(place, '')
    const box = left.some(Boolean) ? Math.max(place - 1, 0) : 0
    moveTo(box, left[box] ? place : box)
  }

  const change = (place: number, text: string) => {
    if (!text) return remove(place)
    const typed = latinDigits(text)
    const old = latest.current[place]
    // In a full box the new digit stands before or behind the old one, and behind any that a busy phone has told of
    // already. Of a pasted code the first one counts.
    const [digit = ''] = old && typed.length > 1 ? typed.replace(old, '').slice(-1) : typed
    if (!/\d/.test(digit)) return
    const { next } = cursor.current
    put(next, digit)
    moveTo(Math.min(next + 1, code.length - 1))
  }

  const press = (place: number, event: TextInputKeyPressEvent) => {
    // Androids may tell of a key after its text, when the focus has moved on.
    if (event.nativeEvent.key !== 'Backspace' || place !== cursor.current.box) return
    // Browsers would delete in the box that gets the focus.
    event.preventDefault()
    // Wherever the cursor stands; after typing that is the empty box behind the last digit.
    remove(latest.current[place] ? place : Math.max(place - 1, 0))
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
          keyboardType="number-pad"
          autoComplete="off"
          onChangeText={text => change(place, text)}
          onKeyPress={event => press(place, event)}
          onFocus={() => {
            if (place !== cursor.current.box) cursor.current = { box: place, next: place }
          }}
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
