import { StyleSheet, Text, View } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'

/** In the order of the crop frames; each button has the shape that it stands for. */
const SIZE = [
  { label: '1:1', height: 100 },
  { label: '3:4', height: 133 },
  { label: '4:5', height: 125 },
  { label: '9:16', height: 178 },
  { label: '16:9', height: 56 },
]

interface ImgSizeSheetProps {
  size: number
  disabled: boolean
  onSelect: (size: number) => void
}

export function ImgSizeSheet({ size, disabled, onSelect }: ImgSizeSheetProps) {
  return (
    <View accessibilityRole="radiogroup" aria-label="Size of the post" style={styles.row}>
      {SIZE.map(({ label, height }, index) => (
        <DefaultButton
          key={label}
          accessibilityRole="radio"
          aria-checked={index === size}
          disabled={disabled}
          style={[styles.size, { height: pt(height) }, index === size && styles.chosen]}
          onPress={() => onSelect(index)}
        >
          <Text style={styles.label}>{label}</Text>
        </DefaultButton>
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'flex-end',
    paddingHorizontal: pt(48),
    paddingTop: pt(32),
    paddingBottom: pt(24),
  },
  size: {
    width: pt(100),
    justifyContent: 'center',
    alignItems: 'center',
    borderWidth: 1,
    borderColor: COLORS.gray11,
    borderRadius: pt(4),
  },
  chosen: { borderWidth: 2, borderColor: '#000' },
  label: { ...FONTS.SFProText400, fontSize: pt(26), color: '#000' },
})
