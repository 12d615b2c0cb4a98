import LottieView from 'lottie-react-native'
import type { LottieProps } from './Lottie.types'

/** Plays a vector animation in a loop. */
export function Lottie({ source, style }: LottieProps) {
  return <LottieView source={{ assets: [], ...source }} style={style} autoPlay loop />
}
