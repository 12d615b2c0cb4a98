import { StyleSheet, Text, View } from 'react-native'
import { PhotoButtons } from '@/components/visualsearch/PhotoButtons'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { CardTitle, cardBox } from './HomeCard'

/** The ways into a search by picture. */
export function VisualSearch() {
  return (
    <>
      <CardTitle text="Visual Search✨" />
      <View style={styles.card}>
        <Text style={styles.line}>Take a photo or upload an image to find similar items</Text>
        <PhotoButtons from="homePage" />
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  card: { ...cardBox, height: pt(352), paddingTop: pt(32) },
  line: {
    ...FONTS.SFProText400,
    fontSize: pt(24),
    lineHeight: pt(34),
    textAlign: 'center',
    color: COLORS.gray14,
  },
})
