import { StyleSheet, Text } from 'react-native'
import { CActionSheet } from '@/components/overlays/CActionSheet'
import { overviewFooter } from '@/components/overlays/sheetFooter'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'

interface EarlyEndSheetProps {
  isOpen: boolean
  onClose: () => void
  title: string
  content: string
}

/** Why the campaign ends before its time. */
export const EarlyEndSheet = ({ isOpen, onClose, title, content }: EarlyEndSheetProps) => (
  <CActionSheet
    id="earlyInfo"
    showSheet={isOpen}
    onClose={onClose}
    showFooter
    footerOpt={overviewFooter('Updates', onClose)}
    sheetStyle={styles.sheet}
    showModeRender={
      <>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.content}>{content}</Text>
      </>
    }
  />
)

const styles = StyleSheet.create({
  sheet: { alignItems: 'center', paddingHorizontal: pt(48), paddingTop: pt(24), paddingBottom: pt(50) },
  title: {
    ...FONTS.SFProText600,
    marginBottom: pt(24),
    fontSize: pt(48),
    lineHeight: pt(60),
    textAlign: 'center',
    color: COLORS.weightBlack,
  },
  content: { ...FONTS.SFProText400, fontSize: pt(24), lineHeight: pt(34), textAlign: 'center', color: COLORS.black3 },
})
