import { type RefObject, useRef } from 'react'
import { type LayoutChangeEvent, ScrollView, StyleSheet, TextInput, type View } from 'react-native'
import type { TallContentProps } from './TallContent.types'

/** As high as what it holds; scrolls when there is no room for all of it, also to the field that the keyboard is for. */
export function TallContent({ style, children }: TallContentProps) {
  const frame = useRef<ScrollView>(null)
  const content = useRef<View>(null) as RefObject<View>

  const showField = ({ nativeEvent }: LayoutChangeEvent) => {
    const room = nativeEvent.layout.height - 8
    const field = TextInput.State.currentlyFocusedInput()
    if (!field || !content.current) return
    field.measureLayout(content.current, (_x, top, _width, height) => {
      if (top + height > room) frame.current?.scrollTo({ y: top + height - room, animated: false })
    })
  }

  return (
    <ScrollView
      ref={frame}
      innerViewRef={content}
      onLayout={showField}
      bounces={false}
      nestedScrollEnabled
      keyboardShouldPersistTaps="always"
      showsVerticalScrollIndicator={false}
      style={styles.frame}
      contentContainerStyle={style}
    >
      {children}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  frame: { flexGrow: 0, flexShrink: 1 },
})
