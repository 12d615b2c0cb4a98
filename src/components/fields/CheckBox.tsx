import Check from 'lucide-react-native/icons/check'
import { StyleSheet, View } from 'react-native'
import { Vector } from '@/components/pictures/Vector'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { ChoiceButton, type ChoiceProps } from './ChoiceButton'

/** Picks any number of rows. */
export function CheckBox(props: ChoiceProps) {
  return (
    <ChoiceButton {...props} role="checkbox">
      <View style={[styles.square, props.checked && styles.filled]}>
        {props.checked && <Vector icon={Check} size={pt(28)} color={COLORS.white} />}
      </View>
    </ChoiceButton>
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
