import { View } from 'react-native'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'

/** A page that is yet to be filled. */
export function ProfileAccount() {
  return <View style={{ flex: 1, marginTop: pt(40), backgroundColor: COLORS.gray13 }} />
}
