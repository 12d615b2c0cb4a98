/*
 * Draws each floor by its type, as a banner or as a strip of products in one of two sizes, and
 * opens what a slide or a heading links to. Both kinds of press go through open, which navigates
 * first and then reports the click under the floor. It is memoized, so the feed can render again
 * without redrawing floors that have not changed.
 */
import { useNavigation } from '@react-navigation/native'
import { memo } from 'react'
import { View } from 'react-native'
import { trackClick } from '@/core/tracking/track'
import type { NumberedFloor } from '@/store/kelpaStore'
import { useAppDispatch } from '@/store/rootStore'
import { Banner } from './Banner'
import { floorHeight } from './floorLayout'
import { floorClick } from './homeEvents'
import { ProductStrip } from './ProductStrip'

/**
 * Slides and floors both have these fields, so either can be handed to open.
 */
interface Target {
  title: string
  link: string
  linkType: string
}

/** What the store's editors have arranged over the feed. */
export const Floors = memo(function Floors({ floors }: { floors: NumberedFloor[] }) {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()

  const open = (floor: NumberedFloor, { title, link, linkType }: Target, details?: object) => {
    // Any other link type is taken as an activity, with the link as its id.
    if (linkType === 'LinkTypeH5') navigation.navigate('ProductSecondH5', { title, uri: link })
    else navigation.navigate('ProductSecond', { title, activityId: link })
    trackClick(dispatch, floorClick(floor, { click_type: 0, ...details }))
  }

  // Each wrapper takes the height that Feed adds up for its header. An undrawn type leaves an
  // empty view of height 0.
  return floors.map(floor => (
    <View key={floor.floorIndex} style={{ height: floorHeight(floor) }}>
      {floor.type === 'BannerType1' && !!floor.banners?.length && (
        <Banner
          slides={floor.banners}
          onPress={(slide, index) => open(floor, slide, { bannertype1_pos: index, bannertype1_type: slide.link })}
        />
      )}
      {floor.type === 'BannerType2' && (
        <ProductStrip floor={floor} size="FIRSTFLOOR" onHeadingPress={() => open(floor, floor)} />
      )}
      {floor.type === 'BannerType3' && (
        <ProductStrip floor={floor} size="SECOND" onHeadingPress={() => open(floor, floor)} />
      )}
    </View>
  ))
})
