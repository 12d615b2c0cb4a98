import { Text, type TextProps } from 'react-native'

/** One line, in smaller type where it would be too long. */
export const FittingText = (text: TextProps) => <Text adjustsFontSizeToFit numberOfLines={1} {...text} />
