import { memo } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { useSharedValue } from 'react-native-reanimated'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { Image } from '@/components/pictures/Image'
import { Pager } from '@/components/tabs/Pager'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS, SIZES } from '@/core/look/styles'
import type { RetailerCollection, RetailerCollectionEntry } from '@/types/floors'
import { FloorTitle } from './FloorTitle'
import { PageMarks } from './PageMarks'
import { UpTo } from './UpTo'
import { useOpenRetailer } from './useOpenRetailer'

const PER_PAGE = 6

/** Retailers by their logos, six to a page. */
export const RecommendedFloor = memo(function RecommendedFloor({ title, retailers }: RetailerCollection) {
  const open = useOpenRetailer('AppRetailerTemplate1', title)
  const progress = useSharedValue(0)
  const pages = Array.from({ length: Math.ceil(retailers.length / PER_PAGE) }, (_, page) =>
    retailers.slice(page * PER_PAGE, (page + 1) * PER_PAGE),
  )

  if (!retailers.length) return null
  return (
    <View>
      <FloorTitle title={title} />
      <View style={retailers.length > PER_PAGE / 2 ? styles.pages : styles.oneLine}>
        <Pager width={SIZES.width} loop duration={1000} progress={progress}>
          {pages.map((page, number) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a page is its place
            <View key={number} style={styles.page}>
              {page.map((entry, index) => (
                // biome-ignore lint/suspicious/noArrayIndexKey: a retailer may stand there twice
                <RetailerCard key={index} entry={entry} onPress={() => open(entry, index)} />
              ))}
            </View>
          ))}
        </Pager>
      </View>
      <PageMarks look="below" progress={progress} count={pages.length} />
    </View>
  )
})

function RetailerCard({ entry, onPress }: { entry: RetailerCollectionEntry; onPress: () => void }) {
  return (
    <DefaultButton activeOpacity={1} style={styles.card} onPress={onPress}>
      <Image
        source={{ uri: entry.picture }}
        resizeMode="cover"
        accessibilityLabel={entry.data.brandName}
        style={styles.logo}
      />
      <View style={styles.rule} />
      <UpTo retailer={entry.data} size={36} room={145} style={styles.upTo} />
      <Text style={styles.commission}>Commission</Text>
    </DefaultButton>
  )
}

// Three to a line, whatever the device rounds.
const GAP = pt(16)
const CARD = { width: Math.floor((SIZES.width - 2 * pt(32) - 2 * GAP) / 3), height: pt(199) }
/** Room for it above the cards, where the pager cuts. */
const SHADOW = pt(12)

const styles = StyleSheet.create({
  pages: { height: pt(430) + SHADOW, marginTop: -SHADOW },
  oneLine: { height: CARD.height + GAP + SHADOW, marginTop: -SHADOW },
  page: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP, paddingTop: SHADOW, paddingHorizontal: pt(32) },
  card: {
    ...CARD,
    alignItems: 'center',
    borderRadius: pt(8),
    backgroundColor: COLORS.white,
    boxShadow: '0 1px 6px rgba(0, 0, 0, 0.1)',
  },
  logo: { width: CARD.width, height: pt(72), borderTopLeftRadius: pt(8), borderTopRightRadius: pt(8) },
  rule: { width: pt(186), height: pt(1), marginBottom: pt(14), backgroundColor: COLORS.gray5 },
  upTo: { ...FONTS.SFProText400, fontSize: pt(24), lineHeight: pt(44), color: COLORS.weightBlack },
  commission: { ...FONTS.SFProText400, fontSize: pt(20), lineHeight: pt(26), color: COLORS.gray14 },
})
