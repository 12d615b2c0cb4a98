import Svg, { G, Path, Rect } from 'react-native-svg'
import { pt } from '@/core/look/pt'

/** A present with a bow. */
export const BigGift = () => (
  <Svg width={pt(180)} height={pt(180)} viewBox="0 0 180 180">
    <G transform="rotate(8 90 90)">
      <Rect x="26" y="82" width="128" height="84" rx="6" fill="#F4567D" />
      <Rect x="16" y="56" width="148" height="34" rx="6" fill="#FF7E9D" />
      <Rect x="76" y="56" width="28" height="110" fill="#FFD052" />
      <Path d="M90 56C46 2 16 44 90 56 164 44 134 2 90 56" fill="none" stroke="#FFD052" strokeWidth="12" />
    </G>
  </Svg>
)
