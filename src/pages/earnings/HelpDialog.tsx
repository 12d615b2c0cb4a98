import ChevronDown from 'lucide-react-native/icons/chevron-down'
import { StyleSheet, Text, View } from 'react-native'
import { ImageTextButton } from '@/components/buttons/ImageTextButton'
import { CActionSheet } from '@/components/overlays/CActionSheet'
import { LayerTitle } from '@/components/overlays/LayerTitle'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'

/** Paragraphs; the first word of some is marked. */
const TEXTS = {
  states: [
    {
      mark: 'Confirmed: ',
      text: 'The confirmed earnings will be generated from 30 days to 180 days. (Highly depend on the retailer or brand)',
    },
    { mark: 'Pending: ', text: 'The pending earnings will be generated within 7 days.' },
    { mark: 'Failed: ', text: 'Failed earnings occur only when the order is cancelled or the items are returned.' },
  ],
  payout: [
    {
      text: 'We will tally the commissions you earned at the end of each month. We will send your commission payment via PayPal if your commission reaches $50. Please make sure to link your PayPal with your Kelpa immediately.',
    },
    {
      text: 'When the commission payment is processed, US users PayPal will charge $0.25 processing fee. International users PayPal will charge 2% processing fee for amounts less than or equal to $1000, or up to maximum $20.',
    },
  ],
} satisfies Record<string, { mark?: string; text: string }[]>

export type HelpTopic = keyof typeof TEXTS

interface HelpDialogProps {
  isOpen: boolean
  topic: HelpTopic
  onClose: () => void
}

export function HelpDialog({ isOpen, topic, onClose }: HelpDialogProps) {
  const paragraphs: { mark?: string; text: string }[] = TEXTS[topic]
  return (
    <CActionSheet
      id="HelpDialog"
      accessibilityLabel="Help"
      showSheet={isOpen}
      onClose={onClose}
      sheetStyle={styles.sheet}
      showModeRender={
        <>
          <LayerTitle text="Help" style={styles.title} />
          {paragraphs.map(({ mark, text }) => (
            <Text key={text} style={styles.text}>
              <Text style={styles.mark}>{mark}</Text>
              {text}
            </Text>
          ))}
          <View style={styles.rule} />
          <ImageTextButton
            accessibilityLabel="Help, close" // voice control finds it by the word that shows
            title="Help"
            color="light"
            source={ChevronDown}
            iconPosition="right"
            onPress={onClose}
          />
        </>
      }
    />
  )
}

const styles = StyleSheet.create({
  sheet: { paddingHorizontal: pt(32), gap: pt(24) },
  title: { ...FONTS.SFProText600, fontSize: pt(36), lineHeight: pt(48), color: COLORS.weightBlack },
  text: { ...FONTS.SFProText400, fontSize: pt(28), lineHeight: pt(42), color: COLORS.black3 },
  mark: { ...FONTS.SFProText500, color: COLORS.weightBlack },
  rule: { height: 1, backgroundColor: COLORS.gray5 },
})
