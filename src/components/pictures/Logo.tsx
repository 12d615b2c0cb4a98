import Svg, { Path } from 'react-native-svg'
import { pt } from '@/core/look/pt'
import { spokenAlone } from '@/platform/screenReader/spoken'

/** The app's name in its own letters; `width` in units of the design grid. */
export function Logo({ width = 140, color = '#000' }: { width?: number; color?: string }) {
  return (
    <Svg
      {...spokenAlone}
      width={pt(width)}
      height={pt((width * 40) / 140)}
      viewBox="0 0 140 40"
      accessibilityRole="image"
      accessibilityLabel="KELPA"
    >
      <Path
        d="M6 8v24M22 8C21 16 15 20 6 20c9 0 15 4 16 12M46 8H34v24h12M34 20h10M58 8v24h12M82 32V8h7a7 7 0 0 1 0 14h-7M106 32l11-24 11 24M110.500 24h13"
        fill="none"
        stroke={color}
        strokeWidth={4}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  )
}
