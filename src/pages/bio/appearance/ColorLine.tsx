import Palette from 'lucide-react-native/icons/palette'
import { StyleSheet, Text, View } from 'react-native'
import { TextButton } from '@/components/buttons/TextButton'
import { Vector } from '@/components/pictures/Vector'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'

interface ColorLineProps {
  label: string
  /** The colour in force. */
  color?: string
  onPress: () => void
}

/** A colour that the creator can choose freely. */
export function ColorLine({ label, color, onPress }: ColorLineProps) {
  return (
    <View style={styles.line}>
      <Vector icon={Palette} size={pt(40)} color={COLORS.weightBlack} />
      <Text style={styles.label}>{label}</Text>
      {!!color && <View style={[styles.color, { backgroundColor: color }]} />}
      <TextButton
        title="Custom"
        accessibilityLabel={`Custom ${label.toLowerCase()}`}
        color="light"
        onPress={onPress}
        style={styles.button}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  line: { height: pt(80), flexDirection: 'row', alignItems: 'center', gap: pt(16) },
  label: { ...FONTS.SFProText400, flex: 1, fontSize: pt(26), color: COLORS.weightBlack },
  color: { width: pt(36), height: pt(36), borderRadius: pt(18), borderWidth: 1, borderColor: COLORS.gray6 },
  button: { width: pt(128), height: pt(52), borderWidth: 1, borderRadius: pt(26) },
})
