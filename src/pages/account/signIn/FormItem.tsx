import CircleAlert from 'lucide-react-native/icons/circle-alert'
import { type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react'
import { type StyleProp, StyleSheet, Text, TextInput, type TextInputProps, View, type ViewStyle } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import { Icon } from '@/components/pictures/Icon'
import { showErrorNotificationFeedback } from '@/core/haptics'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { EyeToggle } from '@/pages/account/EyeToggle'
import { FieldError } from '@/pages/account/FieldError'
import { fieldFrame } from '@/platform/input/fieldFocus'
import type { FormField } from '@/types/FormField'
import type { ValidationResult } from './accountChecks'

export interface FormItemHandle extends FormField {
  focus: () => void
}

type PassedOn =
  | 'autoComplete'
  | 'textContentType'
  | 'passwordRules'
  | 'keyboardType'
  | 'returnKeyType'
  | 'submitBehavior'
  | 'onSubmitEditing'

interface FormItemProps extends Pick<TextInputProps, PassedOn> {
  ref?: Ref<FormItemHandle>
  value: string
  onChangeText: (text: string) => void
  onFocus?: () => void
  onBlur?: () => void
  /** Becomes the label above the field. */
  placeholder: string
  /** Stands in the field from the first focus on. */
  longplaceholder?: string
  validationRules?: (text: string) => ValidationResult
  /** Leaving it empty is wrong, too. */
  isRequired?: boolean
  isPassWord?: boolean
  /** Shows by a text only whether the field is wrong, not by its frame and an icon. */
  isdefaultStyle?: boolean
  /** Before the text. */
  prefix?: ReactNode
  /** After a text with which nothing is wrong so far. */
  verdictIcon?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** The labelled text field of the account forms, which judges its text at every change. */
export function FormItem({
  ref,
  value,
  onChangeText,
  onFocus,
  onBlur,
  placeholder,
  longplaceholder,
  validationRules,
  isRequired = false,
  isPassWord = false,
  isdefaultStyle,
  prefix,
  verdictIcon,
  style,
  ...input
}: FormItemProps) {
  const field = useRef<TextInput>(null)
  const [isJudged, setIsJudged] = useState(false)
  const [isMasked, setIsMasked] = useState(isPassWord)
  const [isRaised, setIsRaised] = useState(false)
  /** What a service has against the text. */
  const [refusal, setRefusal] = useState<ValidationResult>()

  const verdict = refusal ?? (isJudged ? validationRules?.(value) : undefined)
  const isWrong = verdict?.success === false
  const isLabelUp = isRaised || value !== ''

  useImperativeHandle(ref, () => ({
    focus: () => field.current?.focus(),
    markWrong(des) {
      setRefusal({ success: false, des })
      showErrorNotificationFeedback()
    },
  }))

  const change = (text: string) => {
    setIsJudged(true)
    setRefusal(undefined)
    onChangeText(text)
  }

  return (
    <View style={[styles.field, style]}>
      <View {...fieldFrame} style={[styles.frame, isWrong && !isdefaultStyle && styles.wrongFrame]}>
        {prefix}
        <TextInput
          {...input}
          ref={field}
          accessibilityLabel={placeholder.replace('*', '')}
          placeholder={isLabelUp ? longplaceholder : placeholder}
          placeholderTextColor={COLORS.gray14}
          value={value}
          secureTextEntry={isMasked}
          autoCapitalize="none"
          autoCorrect={false}
          underlineColorAndroid="transparent"
          onFocus={() => {
            onFocus?.()
            setIsRaised(true)
          }}
          onBlur={() => {
            onBlur?.()
            setIsRaised(longplaceholder !== undefined)
            if (isRequired) setIsJudged(true)
          }}
          onChangeText={change}
          style={styles.input}
        />
        {isPassWord && value !== '' && <EyeToggle isMasked={isMasked} onPress={() => setIsMasked(!isMasked)} />}
        {isWrong && !isdefaultStyle ? (
          <Icon type="image" source={CircleAlert} color={WRONG} style={styles.wrongIcon} />
        ) : (
          value !== '' && verdictIcon
        )}
      </View>
      <FloatingLabel text={placeholder} isUp={isLabelUp} />
      {isWrong && <FieldError text={verdict.des} style={styles.error} />}
    </View>
  )
}

const RISE = pt(-34)

/** Lies on the frame's upper edge while the field is in use. */
function FloatingLabel({ text, isUp }: { text: string; isUp: boolean }) {
  const height = useSharedValue(0)
  useEffect(() => {
    height.set(withTiming(isUp ? 1 : 0, { duration: 300 }))
  }, [isUp, height])
  const motion = useAnimatedStyle(() => ({
    opacity: height.get(),
    transform: [{ translateY: RISE * height.get() }],
  }))

  return (
    // the view lets touches through to the field, which Android's texts don't
    <Animated.View aria-hidden style={[styles.label, motion]}>
      <Text style={styles.labelText}>{text.includes('*') ? text : `${text}*`}</Text>
    </Animated.View>
  )
}

const WRONG = '#F30000'

const styles = StyleSheet.create({
  field: { alignSelf: 'stretch', marginHorizontal: pt(32), marginBottom: pt(28) },
  frame: {
    flexDirection: 'row',
    alignItems: 'center',
    height: pt(80),
    borderWidth: pt(2),
    borderColor: COLORS.weightBlack,
    borderRadius: pt(8),
    backgroundColor: COLORS.white,
  },
  wrongFrame: { borderColor: WRONG },
  input: {
    ...FONTS.SFProText400,
    flex: 1,
    minWidth: 0,
    height: '100%',
    paddingVertical: 0,
    paddingHorizontal: pt(24),
    fontSize: pt(26),
    letterSpacing: pt(-0.94),
    color: COLORS.weightBlack,
  },
  wrongIcon: { width: pt(32), height: pt(32), marginRight: pt(27) },
  label: {
    position: 'absolute',
    top: pt(22),
    left: pt(23),
    paddingHorizontal: pt(5),
    backgroundColor: COLORS.white,
    pointerEvents: 'none',
  },
  labelText: { ...FONTS.SFProText400, fontSize: pt(20), lineHeight: pt(24), color: COLORS.weightBlack },
  error: { marginTop: pt(16), marginBottom: pt(4) },
})
