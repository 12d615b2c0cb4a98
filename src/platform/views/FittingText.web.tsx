import { useLayoutEffect, useRef } from 'react'
import { Text, type TextProps } from 'react-native'

/** One line, in smaller type where it would be too long; its size has to come from a style sheet. */
export function FittingText(text: TextProps) {
  const view = useRef<Text>(null)

  useLayoutEffect(() => {
    const line = view.current as unknown as HTMLElement
    line.style.fontSize = ''
    const { clientWidth, scrollWidth } = line
    if (scrollWidth > clientWidth) {
      line.style.fontSize = `${(Number.parseFloat(getComputedStyle(line).fontSize) * clientWidth) / (scrollWidth + 1)}px`
    }
  })

  return <Text ref={view} numberOfLines={1} {...text} />
}
