import { memo } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { useSharedValue } from 'react-native-reanimated'
import { Pager } from '@/components/tabs/Pager'
import { pt } from '@/core/look/pt'
import { SIZES } from '@/core/look/styles'
import type { RetailerCollection } from '@/types/floors'
import { CampaignCard } from './CampaignCard'
import { FloorTitle } from './FloorTitle'
import { PageMarks } from './PageMarks'
import { useOpenRetailer } from './useOpenRetailer'

/** Campaigns side by side. */
export const CampaignRow = memo(function CampaignRow({ title, retailers }: RetailerCollection) {
  const open = useOpenRetailer('AppRetailerTemplate2', title)
  return (
    <View>
      <FloorTitle title={title} />
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.row}>
        {retailers.map((entry, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a retailer may have several campaigns, which have no name
          <CampaignCard key={index} entry={entry} onPress={() => open(entry, index)} />
        ))}
      </ScrollView>
    </View>
  )
})

/** One large campaign after the other. */
export const CampaignCarousel = memo(function CampaignCarousel({ title, retailers }: RetailerCollection) {
  const open = useOpenRetailer('AppRetailerTemplate3', title)
  const progress = useSharedValue(0)
  if (!retailers.length) return null
  return (
    <View>
      <FloorTitle title={title} />
      <View style={styles.carousel}>
        <Pager width={SIZES.width} loop duration={1000} progress={progress}>
          {retailers.map((entry, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a retailer may have several campaigns, which have no name
            <View key={index} style={styles.page}>
              <CampaignCard isLarge entry={entry} onPress={() => open(entry, index)} />
            </View>
          ))}
        </Pager>
      </View>
      <PageMarks look="below" progress={progress} count={retailers.length} />
    </View>
  )
})

const styles = StyleSheet.create({
  row: { gap: pt(16), paddingHorizontal: pt(32), paddingTop: pt(4), paddingBottom: pt(16) },
  carousel: { height: pt(1064) },
  page: { alignItems: 'center', paddingVertical: pt(4) },
})
