/*
 * Shows the instruction and the back button on a white bar that reaches up behind the status bar.
 * While hidden it gives way to an empty view.
 */
import ArrowLeft from 'lucide-react-native/icons/arrow-left'
import { StyleSheet, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { IconButton } from '@/components/buttons/IconButton'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'

/**
 * The row alone; the whole header is higher by the safe area's top inset.
 */
export const ROW_HEIGHT = pt(88)

interface CropHeaderProps {
  /** Leaves its place dark. */
  isHidden: boolean
  onBack: () => void
}

export function CropHeader({ isHidden, onBack }: CropHeaderProps) {
  const { top } = useSafeAreaInsets()
  // As high as the full bar, inset and row together, so what is laid out below doesn't jump.
  if (isHidden) return <View style={{ height: top + ROW_HEIGHT }} />
  return (
    <View style={[styles.bar, { paddingTop: top }]}>
      <View style={styles.row}>
        <Text accessibilityRole="header" style={styles.title}>
          Please crop out the item you want to search
        </Text>
        <IconButton
          accessibilityLabel="Back"
          type="image"
          source={ArrowLeft}
          color={COLORS.weightBlack}
          style={styles.back}
          onPress={onBack}
        />
      </View>
    </View>
  )
}

/**
 * The back button is taken out of the layout, so the title is centred on the whole row.
 */
const styles = StyleSheet.create({
  bar: { backgroundColor: COLORS.white },
  row: { height: ROW_HEIGHT, justifyContent: 'center' },
  title: { ...FONTS.SFProText400, fontSize: pt(26), textAlign: 'center', color: COLORS.weightBlack },
  back: { position: 'absolute', left: pt(32), top: pt(24), width: pt(40), height: pt(40) },
})
