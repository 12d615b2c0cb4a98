import { Text, type TextProps } from 'react-native'
import { useSpoken } from '@/platform/screenReader/spoken'

/** A text that comes by itself, such as what is wrong with a field: screen readers say it at once. */
export function AlertText({ text, ...look }: Pick<TextProps, 'role' | 'style'> & { text: string }) {
  useSpoken(text)
  return (
    <Text role="alert" {...look}>
      {text}
    </Text>
  )
}
