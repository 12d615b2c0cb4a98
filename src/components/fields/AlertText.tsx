import { useEffect, useState } from 'react'
import { Text, type TextProps } from 'react-native'
import { useInSight } from '@/components/overlays/Overlay'
import { onInputFault } from '@/core/inputFaults'
import { useSpoken } from '@/platform/screenReader/spoken'

/**
 * A text that comes by itself, such as what is wrong with a field: screen readers say it at once, and again when it
 * still stands there after the next try.
 */
export function AlertText({ text, ...look }: Pick<TextProps, 'role' | 'style'> & { text: string }) {
  const isInSight = useInSight()
  const [tries, setTries] = useState(0)
  useEffect(() => (isInSight ? onInputFault(() => setTries(count => count + 1)) : undefined), [isInSight])
  useSpoken(isInSight && text, tries)
  return (
    // browsers say only what is new
    <Text key={tries} role="alert" {...look}>
      {text}
    </Text>
  )
}
