import X from 'lucide-react-native/icons/x'
import { StyleSheet, View } from 'react-native'
import { IconButton } from '@/components/buttons/IconButton'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { LayerTitle } from './LayerTitle'

/** The head of a sheet that says what it is about: its name, and a cross that closes it. */
export function SheetTitle({ title, onClose }: { title: string; onClose: () => void }) {
  return (
    <View style={styles.header}>
      <LayerTitle text={title} style={styles.title} />
      <View style={styles.close}>
        <IconButton accessibilityLabel="Close" type="image" source={X} style={styles.closeIcon} onPress={onClose} />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  header: {
    height: pt(88),
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: pt(2),
    borderBottomColor: 'rgba(0, 0, 0, 0.5)',
  },
  title: { ...FONTS.SFProText600, fontSize: pt(28), color: COLORS.weightBlack },
  close: { position: 'absolute', right: pt(24), bottom: pt(24) },
  closeIcon: { width: pt(40), height: pt(40) },
})
