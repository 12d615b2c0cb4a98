import { useState } from 'react'
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native'

interface ClampedTextProps {
  children: string
  /** Shown while closed. */
  lines: number
  lineHeight: number
  isOpen: boolean
  /** The text has more lines than that. */
  onTooLong: () => void
  style?: StyleProp<TextStyle>
}

/** A text of which only the first lines show until it is opened. */
export function ClampedText({ children, lines, lineHeight, isOpen, onTooLong, style }: ClampedTextProps) {
  // Only the whole text tells its height.
  const [isMeasured, setIsMeasured] = useState(false)
  return (
    <Text
      numberOfLines={isMeasured && !isOpen ? lines : undefined}
      onLayout={({ nativeEvent: { layout } }) => {
        if (isMeasured) return
        setIsMeasured(true)
        if (layout.height > (lines + 0.5) * lineHeight) onTooLong()
      }}
      style={[style, { lineHeight }, !isMeasured && styles.unseen]}
    >
      {children}
    </Text>
  )
}

const styles = StyleSheet.create({
  unseen: { opacity: 0 },
})
