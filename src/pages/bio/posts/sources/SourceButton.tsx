import { StyleSheet } from 'react-native'
import { TextButton } from '@/components/buttons/TextButton'
import { pt } from '@/core/look/pt'
import { FONTS } from '@/core/look/styles'

/** The one thing to do on a tab, as wide as the sheet. */
export const SourceButton = ({ title, onPress }: { title: string; onPress: () => void }) => (
  <TextButton title={title} color="black" style={styles.box} textStyle={styles.text} onPress={onPress} />
)

const styles = StyleSheet.create({
  box: { width: pt(686), height: pt(80) },
  text: { ...FONTS.SFProText600, fontSize: pt(28) },
})
