import PhoneSlider from '@react-native-community/slider'
import { useRef } from 'react'
import { Platform } from 'react-native'
import type { SliderProps } from './Slider.types'

export function Slider({ height, colors, onValueChange, onSlidingComplete, ...slider }: SliderProps) {
  // Screen readers and keyboards move it without a drag: nothing is let go then.
  const isDragged = useRef(false)
  return (
    <PhoneSlider
      {...slider}
      minimumValue={0}
      maximumValue={100}
      step={1}
      onSlidingStart={() => {
        isDragged.current = true
      }}
      onValueChange={value => (isDragged.current ? onValueChange(value) : onSlidingComplete(value))}
      onSlidingComplete={value => {
        isDragged.current = false
        onSlidingComplete(value)
      }}
      minimumTrackTintColor={colors.filled}
      maximumTrackTintColor={colors.rest}
      // Android draws it flat: a white one would be lost on a white sheet.
      thumbTintColor={Platform.OS === 'android' ? colors.filled : colors.knob}
      style={{ width: '100%', height }}
    />
  )
}
