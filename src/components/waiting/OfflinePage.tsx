import WifiOff from 'lucide-react-native/icons/wifi-off'
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native'
import { TextButton } from '@/components/buttons/TextButton'
import { Flex } from '@/components/Flex'
import { Icon } from '@/components/pictures/Icon'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'

interface OfflinePageProps {
  /** One of the texts in `OFFLINEDESC`. */
  desc: string
  descStyle?: StyleProp<TextStyle>
  reload: () => void
}

/** Shown when a screen's load has failed for want of a connection. */
export function OfflinePage({ desc, descStyle, reload }: OfflinePageProps) {
  return (
    <Flex style={styles.page}>
      <Icon type="image" source={WifiOff} style={styles.icon} />
      <Text accessibilityRole="header" style={styles.title}>
        No Internet Connection
      </Text>
      <Text style={[styles.text, descStyle]}>{desc}</Text>
      <TextButton title="Refresh" color="black" onPress={reload} style={styles.button} textStyle={styles.buttonText} />
    </Flex>
  )
}

const styles = StyleSheet.create({
  page: { width: '100%', height: '100%', flexDirection: 'column' },
  icon: { width: pt(128), height: pt(128), marginBottom: pt(32) },
  title: {
    ...FONTS.SFProText700,
    fontSize: pt(40),
    lineHeight: pt(40),
    color: COLORS.weightBlack,
    textAlign: 'center',
    textTransform: 'uppercase',
    marginBottom: pt(8),
  },
  text: {
    ...FONTS.SFProText300,
    fontSize: pt(28),
    lineHeight: pt(42),
    color: COLORS.weightBlack,
    textAlign: 'center',
    marginBottom: pt(52),
  },
  button: { width: pt(230), height: pt(80) },
  buttonText: { ...FONTS.SFProText400, fontSize: pt(28), lineHeight: pt(36), color: COLORS.white },
})
