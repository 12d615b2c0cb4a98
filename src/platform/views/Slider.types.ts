/** Goes from 0 to 100 in whole steps. */
export interface SliderProps {
  accessibilityLabel: string
  value: number
  /** While it is moved. */
  onValueChange: (value: number) => void
  /** When it is let go. */
  onSlidingComplete: (value: number) => void
  height: number
  /** Of the track before and behind the knob, and of the knob. */
  colors: { filled: string; rest: string; knob: string }
}
