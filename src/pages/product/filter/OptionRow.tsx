import { StyleSheet, Text, View } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { CheckMark } from '@/components/fields/CheckMark'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'

interface OptionRowProps {
  title: string
  /** Below the title. */
  detail?: string
  checked: boolean
  onPress: () => void
}

/** One of any number of options to tick. */
export function OptionRow({ title, detail, checked, onPress }: OptionRowProps) {
  const name = (
    <Text numberOfLines={1} style={styles.title}>
      {title}
    </Text>
  )
  return (
    <DefaultButton accessibilityRole="checkbox" aria-checked={checked} style={styles.row} onPress={onPress}>
      <CheckMark checked={checked} />
      {detail ? (
        <View style={styles.texts}>
          {name}
          <Text numberOfLines={1} style={styles.detail}>
            {detail}
          </Text>
        </View>
      ) : (
        name
      )}
    </DefaultButton>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: pt(20), minHeight: pt(84), paddingHorizontal: pt(30) },
  texts: { flexShrink: 1 },
  title: { ...FONTS.SFProText400, flexShrink: 1, fontSize: pt(28), lineHeight: pt(36), color: COLORS.weightBlack },
  detail: { ...FONTS.SFProText400, fontSize: pt(22), lineHeight: pt(30), color: COLORS.gray14 },
})
