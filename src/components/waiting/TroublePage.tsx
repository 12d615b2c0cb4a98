import { useEffect } from 'react'
import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native'
import { TextButton } from '@/components/buttons/TextButton'
import { Flex } from '@/components/Flex'
import { AlertText } from '@/components/fields/AlertText'
import { Icon } from '@/components/pictures/Icon'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { beginAnew } from '@/platform/screenReader/readerPlace'
import type { VectorIcon } from '@/types/vectorIcon'

interface TroublePageProps {
  icon: VectorIcon
  title: string
  desc: string
  descStyle?: StyleProp<TextStyle>
  reload: () => void
}

/** Says in a screen's place why it can't be shown, and offers to try again. */
export function TroublePage({ icon, title, desc, descStyle, reload }: TroublePageProps) {
  // "Refresh" goes with it, and so does the place of who pressed it
  useEffect(() => beginAnew, [])
  return (
    <Flex style={styles.page}>
      <Icon type="image" source={icon} style={styles.icon} />
      <Text accessibilityRole="header" style={styles.title}>
        {title.toUpperCase()}
      </Text>
      <AlertText text={desc} style={[styles.text, descStyle]} />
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
