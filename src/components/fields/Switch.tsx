import { Switch as PlatformSwitch, type SwitchProps } from 'react-native'
import { COLORS } from '@/core/look/styles'

/** Browsers know a colour of its own for the thumb of one that is on. */
const THUMB = { thumbColor: COLORS.white, activeThumbColor: COLORS.white }

type Props = Pick<SwitchProps, 'value' | 'onValueChange'> & { accessibilityLabel: string }

export const Switch = (props: Props) => (
  <PlatformSwitch {...props} {...THUMB} trackColor={{ true: COLORS.weightBlack, false: '#bbb' }} />
)
