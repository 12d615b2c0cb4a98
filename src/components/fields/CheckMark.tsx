import Check from 'lucide-react-native/icons/check'
import { StyleSheet, View } from 'react-native'
import { Vector } from '@/components/pictures/Vector'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'

/** The look of a check box, for rows that are pressed as a whole. */
export function CheckMark({ checked }: { checked?: boolean }) {
  return (
    <View style={[styles.square, checked && styles.filled]}>
      {checked && <Vector icon={Check} size={pt(28)} color={COLORS.white} />}
    </View>
  )
}

const styles = StyleSheet.create({
  square: {
    width: pt(34),
    height: pt(34),
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: pt(2),
    borderRadius: pt(4),
    borderColor: COLORS.weightBlack,
  },
  filled: { backgroundColor: COLORS.weightBlack },
})
