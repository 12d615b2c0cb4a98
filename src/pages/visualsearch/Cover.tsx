import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { Image } from '@/components/pictures/Image'
import { PhotoButtons } from '@/components/visualsearch/PhotoButtons'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'

const EXAMPLES: number[] = [
  require('@/assets/visualsearch/example1.jpg'),
  require('@/assets/visualsearch/example2.jpg'),
  require('@/assets/visualsearch/example3.jpg'),
]

/** Where a search by picture begins that comes from a search field or a post. */
export function Cover() {
  const { bottom } = useSafeAreaInsets()
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <View style={styles.card}>
        <Text style={styles.line}>Take a photo or upload an image to find similar items</Text>
        <View style={styles.panel}>
          <PhotoButtons from="coverPage" />
        </View>
      </View>
      <View style={[styles.examples, { paddingBottom: Math.max(bottom, pt(40)) }]}>
        <Text accessibilityRole="header" style={styles.title}>
          Upload images of fashion products
        </Text>
        <View style={styles.rule} />
        <Text style={styles.hint}>Reference the examples below for better outcomes</Text>
        <View style={styles.pictures}>
          {EXAMPLES.map((picture, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the examples keep their places
            <Image key={place} source={picture} style={styles.picture} />
          ))}
        </View>
      </View>
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  content: { flexGrow: 1, justifyContent: 'space-between' },
  card: { marginHorizontal: pt(32), marginVertical: pt(56) },
  line: {
    ...FONTS.SFProText300,
    height: pt(108),
    paddingHorizontal: pt(24),
    borderTopLeftRadius: pt(12),
    borderTopRightRadius: pt(12),
    fontSize: pt(24),
    lineHeight: pt(74),
    color: COLORS.white,
    backgroundColor: COLORS.weightBlack,
  },
  panel: {
    height: pt(278),
    marginTop: pt(-34),
    borderRadius: pt(12),
    backgroundColor: COLORS.white,
    boxShadow: '0 2px 14px rgba(30, 31, 32, 0.08)',
  },
  examples: { paddingHorizontal: pt(32), paddingTop: pt(40), backgroundColor: COLORS.gary2 },
  title: { ...FONTS.SFProText700, fontSize: pt(36), lineHeight: pt(44), color: COLORS.weightBlack },
  rule: { height: pt(2), marginVertical: pt(12), backgroundColor: COLORS.weightBlack },
  hint: { ...FONTS.SFProText300, fontSize: pt(26), lineHeight: pt(36), color: COLORS.weightBlack },
  pictures: { flexDirection: 'row', justifyContent: 'space-between', marginTop: pt(40) },
  picture: { width: pt(218), height: pt(290) },
})
