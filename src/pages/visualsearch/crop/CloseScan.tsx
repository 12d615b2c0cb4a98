import X from 'lucide-react-native/icons/x'
import { StyleSheet, View } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { unseenCover } from '@/components/overlays/unseenCover'
import { Vector } from '@/components/pictures/Vector'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'

/** Covers the screen, so that nothing moves below the scan, with the button that ends it. */
export function CloseScan({ onPress }: { onPress: () => void }) {
  return (
    <View style={styles.layer}>
      <DefaultButton accessibilityLabel="Close" style={styles.button} onPress={onPress}>
        <Vector icon={X} size={pt(56)} color={COLORS.white} />
      </DefaultButton>
    </View>
  )
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    ...unseenCover,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: pt(96),
  },
  button: {
    width: pt(112),
    height: pt(112),
    borderRadius: pt(56),
    alignItems: 'center',
    justifyContent: 'center',
    // seen on the black below the picture too
    borderWidth: 1,
    borderColor: 'rgba(255, 255, 255, 0.6)',
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
})
