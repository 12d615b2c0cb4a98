import CircleCheck from 'lucide-react-native/icons/circle-check'
import CircleX from 'lucide-react-native/icons/circle-x'
import { useEffect, useRef, useState } from 'react'
import {
  ActivityIndicator,
  LayoutAnimation,
  type StyleProp,
  StyleSheet,
  Text,
  TextInput,
  type TextInputChangeEvent,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native'
import { IconButton } from '@/components/buttons/IconButton'
import { InputButton } from '@/components/buttons/InputButton'
import { Icon, type IconProps } from '@/components/pictures/Icon'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { focusStaysIn, keepsFocus } from '@/platform/input/fieldFocus'
import { AlertText } from './AlertText'

type PassedOn =
  | 'placeholder'
  | 'placeholderTextColor'
  | 'maxLength'
  | 'multiline'
  | 'numberOfLines'
  | 'keyboardType'
  | 'autoCapitalize'
  | 'autoCorrect'

interface CInputProps extends Pick<TextInputProps, PassedOn> {
  /** The field's text follows it until something else is typed. */
  value?: string
  title?: string
  titleStyle?: StyleProp<TextStyle>
  /** Shown in red below the field. */
  errTips?: string
  errTipsStyle?: StyleProp<TextStyle>
  /** Of the field's frame. */
  style?: StyleProp<ViewStyle>
  textStyle?: StyleProp<TextStyle>
  editable?: boolean
  autoFocus?: boolean
  /** Counts the characters against `maxLength`. */
  showCharCounter?: boolean
  /** Of the counter at the limit. */
  disabledColor?: string
  hasImgLeft?: boolean
  leftImgIcon?: IconProps
  /** Starts as a button that opens the field; `editable` must be on for that. */
  isExpandable?: boolean
  /** Of the closed field. */
  valueTextColor?: string
  placeholderStyle?: StyleProp<TextStyle>
  onPress?: () => void
  onFocus?: () => void
  onBlur?: () => void
  onChange?: (event: TextInputChangeEvent['nativeEvent']) => void
  onChangeText?: (text: string) => void
  /** At the tick beside the field; the keyboard's return key submits nothing. */
  onSubmit?: (text: string) => void
  /** What was submitted is still being looked at. */
  isBusy?: boolean
}

const TICK: IconProps = { type: 'font', name: 'checkmark', size: pt(40) }
const CLEAR = { accessibilityLabel: 'Clear', type: 'image', source: CircleX, color: COLORS.gray14 } as const
const SUBMIT = { accessibilityLabel: 'Submit', type: 'image', source: CircleCheck } as const

/** A framed text field with its title, its error, and icons that clear and submit it. */
export function CInput({
  value = '',
  placeholder,
  placeholderTextColor = COLORS.gray14,
  placeholderStyle,
  valueTextColor = '#000000',
  title,
  titleStyle,
  errTips,
  errTipsStyle,
  style,
  textStyle,
  editable,
  autoFocus,
  showCharCounter,
  disabledColor = COLORS.red,
  hasImgLeft,
  leftImgIcon = TICK,
  isExpandable,
  onPress,
  onFocus,
  onBlur,
  onChange,
  onChangeText,
  onSubmit,
  isBusy,
  ...input
}: CInputProps) {
  const field = useRef<View>(null)
  const [isOpen, setIsOpen] = useState(!isExpandable)
  const [text, setText] = useState(value)
  const [lastValue, setLastValue] = useState(value)
  if (value !== lastValue) {
    setLastValue(value)
    if (text === lastValue) setText(value)
  }

  const change = (next: string) => {
    onChangeText?.(next)
    setText(next)
  }
  const submit = () => {
    onChangeText?.(text)
    onSubmit?.(text)
  }
  const open = () => {
    LayoutAnimation.configureNext(LayoutAnimation.Presets.easeInEaseOut)
    onPress?.()
    setIsOpen(true)
  }
  const leave = (blur: object) => {
    if (focusStaysIn(field, blur)) return
    setIsOpen(!isExpandable)
    onBlur?.()
  }

  const writing = useRef<TextInput>(null)
  const takesFocus = isOpen && (autoFocus || isExpandable)
  // whenever it shows: a sheet keeps its fields while it is closed
  useEffect(() => {
    if (takesFocus) writing.current?.focus()
  }, [takesFocus])

  const { maxLength, multiline, numberOfLines = 1 } = input
  return (
    <View style={styles.column}>
      {title !== undefined && <Text style={[styles.title, titleStyle]}>{title}</Text>}
      {isOpen ? (
        <View ref={field} style={styles.row}>
          <View style={styles.field}>
            <TextInput
              {...input}
              ref={writing}
              accessibilityLabel={title ?? placeholder}
              placeholder={placeholder}
              placeholderTextColor={placeholderTextColor}
              value={text}
              editable={editable}
              submitBehavior={multiline ? 'newline' : 'submit'}
              blurOnSubmit={false} // browsers know only this one
              underlineColorAndroid="transparent"
              onFocus={onFocus}
              onBlur={leave}
              onChange={event => onChange?.(event.nativeEvent)}
              onChangeText={change}
              style={[
                styles.frame,
                multiline ? [styles.lines, { minHeight: pt(42 + 34 * numberOfLines) }] : styles.oneLine,
                style,
                textStyle,
                hasImgLeft && styles.besideIcon,
                styles.beforeClear,
              ]}
            />
            {showCharCounter && maxLength !== undefined && (
              <CharCounter count={text.length} maxLength={maxLength} disabledColor={disabledColor} />
            )}
            {hasImgLeft && <Icon {...leftImgIcon} style={styles.leftIcon} />}
            {text !== '' && (
              <View {...keepsFocus} style={styles.clear}>
                <IconButton {...CLEAR} style={styles.clearIcon} onPress={() => change('')} />
              </View>
            )}
          </View>
          <View {...keepsFocus} style={styles.submit}>
            {isBusy ? (
              <ActivityIndicator aria-label="Loading" color={COLORS.weightBlack} style={styles.submitIcon} />
            ) : (
              <IconButton {...SUBMIT} style={styles.submitIcon} onPress={submit} />
            )}
          </View>
        </View>
      ) : (
        <InputButton
          accessibilityLabel={value ? `${title ?? placeholder}: ${value}` : undefined}
          title={value || placeholder}
          numberOfLines={input.numberOfLines}
          disabled={!editable}
          style={[styles.frame, styles.closed, style]}
          textStyle={[
            styles.closedText,
            value ? [textStyle, { color: valueTextColor }] : [placeholderStyle, { color: placeholderTextColor }],
          ]}
          onPress={open}
        />
      )}
      {!!errTips && <AlertText style={[styles.error, errTipsStyle]} text={errTips} />}
    </View>
  )
}

function CharCounter({ count, maxLength, disabledColor }: { count: number; maxLength: number; disabledColor: string }) {
  return (
    <Text
      accessibilityLabel={`${count} out of ${maxLength} max characters`}
      style={[styles.counter, count >= maxLength && { color: disabledColor }]}
    >
      {count} / {maxLength}
    </Text>
  )
}

const styles = StyleSheet.create({
  column: { width: '100%', alignItems: 'flex-start' },
  title: { ...FONTS.SFProText400, fontSize: pt(24), lineHeight: pt(32), color: '#000000', marginBottom: pt(12) },
  row: { width: '100%', flexDirection: 'row', alignItems: 'flex-start', justifyContent: 'space-between' },
  field: { flex: 1 },
  frame: {
    ...FONTS.SFProText400,
    minHeight: pt(74),
    paddingLeft: pt(28),
    paddingVertical: pt(20),
    borderWidth: pt(1),
    borderColor: '#000000',
    borderRadius: pt(8),
    backgroundColor: COLORS.white,
    color: '#000000',
    fontSize: pt(28),
  },
  oneLine: { height: pt(74) },
  // Phones make it only as high as its text, and Android centres that.
  lines: { verticalAlign: 'top' },
  besideIcon: { paddingLeft: pt(72) },
  beforeClear: { paddingRight: pt(84) },
  leftIcon: { position: 'absolute', left: pt(16), top: pt(17), width: pt(40), height: pt(40) },
  clear: { position: 'absolute', right: pt(28), top: pt(19) },
  clearIcon: { width: pt(36), height: pt(36), backgroundColor: 'transparent' },
  submit: { marginLeft: pt(20), marginTop: pt(16) },
  submitIcon: { width: pt(40), height: pt(40) },
  counter: {
    ...FONTS.SFProText400,
    position: 'absolute',
    bottom: '100%',
    right: pt(30),
    marginBottom: pt(12),
    fontSize: pt(24),
    color: COLORS.gray14,
  },
  closed: { justifyContent: 'flex-start' },
  closedText: { width: '100%', fontSize: pt(28) },
  error: { ...FONTS.SFProText400, marginTop: pt(16), fontSize: pt(26), lineHeight: pt(34), color: COLORS.red },
})
