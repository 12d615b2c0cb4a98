import { View } from 'react-native'
import { pt } from '@/core/look/pt'
import { Coin } from '@/pages/fission/pictures/Coin'

const COINS = [
  { size: 112, left: 0, top: 56, turn: '-14deg' },
  { size: 84, left: 92, top: 0, turn: '12deg' },
  { size: 60, left: 118, top: 96, turn: '-6deg' },
]

/** A few dollars in the air. */
export const MoneyCoins = () => (
  <View style={{ width: pt(180), height: pt(170) }}>
    {COINS.map(({ size, left, top, turn }) => (
      <View key={size} style={{ position: 'absolute', left: pt(left), top: pt(top), transform: [{ rotate: turn }] }}>
        <Coin size={pt(size)} />
      </View>
    ))}
  </View>
)
