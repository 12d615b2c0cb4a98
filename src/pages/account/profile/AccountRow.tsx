import ChevronRight from 'lucide-react-native/icons/chevron-right'
import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { Icon } from '@/components/pictures/Icon'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'

interface AccountRowProps {
  label: string
  labelColor?: string
  /** Makes it a button with an arrow. */
  onPress?: () => void
  /** Stands on the right, before the arrow. */
  children?: ReactNode
}

/** One line of My Account. */
export function AccountRow({ label, labelColor = COLORS.weightBlack, onPress, children }: AccountRowProps) {
  const content = (
    <>
      <Text style={[styles.label, { color: labelColor }]}>{label}</Text>
      <View style={styles.right}>{children}</View>
      {onPress && <Icon type="image" source={ChevronRight} color={COLORS.gray14} style={styles.arrow} />}
    </>
  )
  if (!onPress) return <View style={styles.row}>{content}</View>
  return (
    <DefaultButton activeOpacity={0.7} onPress={onPress} style={styles.row}>
      {content}
    </DefaultButton>
  )
}

const styles = StyleSheet.create({
  row: {
    height: pt(88),
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: pt(24),
    backgroundColor: COLORS.white,
  },
  label: { ...FONTS.SFProText500, fontSize: pt(28) },
  right: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  // what is drawn of it is 13 wide and 26 high
  arrow: { width: pt(52), height: pt(52), marginLeft: pt(-20), marginRight: pt(-16) },
})
