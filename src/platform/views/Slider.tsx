import PhoneSlider from '@react-native-community/slider'
import type { SliderProps } from './Slider.types'

export const Slider = ({ height, colors, ...slider }: SliderProps) => (
  <PhoneSlider
    {...slider}
    minimumValue={0}
    maximumValue={100}
    minimumTrackTintColor={colors.filled}
    maximumTrackTintColor={colors.rest}
    thumbTintColor={colors.knob}
    style={{ width: '100%', height }}
  />
)
