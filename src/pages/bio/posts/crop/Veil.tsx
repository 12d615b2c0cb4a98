import Svg, { Path } from 'react-native-svg'
import type { CropFrame } from './cropFrames'

/** Darkens everything but the frame in its middle. */
export function Veil({ width, height, frame }: { width: number; height: number; frame: CropFrame }) {
  const left = (width - frame.width) / 2
  const top = (height - frame.height) / 2
  const around = `M0 0H${width}V${height}H0Z`
  return (
    <Svg width={width} height={height} pointerEvents="none">
      <Path d={`${around} M${left} ${top}${outline(frame)}Z`} fill="#000" fillOpacity={0.8} fillRule="evenodd" />
    </Svg>
  )
}

/** From the top left corner of the frame's box. */
function outline({ width, height, shape }: CropFrame) {
  const radius = width / 2
  const halfRound = `a${radius} ${radius} 0 0 1 ${width} 0`
  if (shape === 'circle') return `m0 ${radius}${halfRound}a${radius} ${radius} 0 0 1 ${-width} 0`
  if (shape === 'arc') return `m0 ${radius}${halfRound}v${height - radius}h${-width}`
  return `h${width}v${height}h${-width}`
}
