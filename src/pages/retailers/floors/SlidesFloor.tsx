import { useNavigation } from '@react-navigation/native'
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { memo, useEffect } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { useSharedValue } from 'react-native-reanimated'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { Image } from '@/components/pictures/Image'
import { Vector } from '@/components/pictures/Vector'
import { Pager } from '@/components/tabs/Pager'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS, SIZES } from '@/core/look/styles'
import { trackClick } from '@/core/tracking/track'
import { prefetchPictures } from '@/platform/views/prefetchPictures'
import { setCurrentSelectRetailer } from '@/store/retailers'
import { useAppDispatch } from '@/store/rootStore'
import type { RetailerSlide } from '@/types/floors'
import { PageMarks } from './PageMarks'
import { floorClick } from './useOpenRetailer'

const WIDTH = SIZES.width - 2 * pt(32)
const HEIGHT = pt(260)

/** Pictures that turn by themselves. Each leads to a shop; some have more to tell. */
export const SlidesFloor = memo(function SlidesFloor({ slides }: { slides: RetailerSlide[] }) {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const progress = useSharedValue(0)
  useEffect(() => prefetchPictures(slides.map(({ image }) => image)), [slides])

  const openShop = ({ link }: RetailerSlide) => {
    dispatch(setCurrentSelectRetailer({}))
    navigation.navigate('RetailersDetail', { link })
    const eventData = { rank: '', template_type: 'AppRetailerBanner', title: '', domain: '', link }
    trackClick(dispatch, floorClick(eventData))
  }

  if (!slides.length) return null
  return (
    <View style={styles.floor}>
      <Pager width={WIDTH} loop turnEvery={3000} duration={1000} progress={progress}>
        {slides.map((slide, index) => (
          <View key={slide.image + slide.link}>
            <DefaultButton accessibilityLabel={`Offer ${index + 1}`} activeOpacity={1} onPress={() => openShop(slide)}>
              <Image source={{ uri: slide.image }} resizeMode="cover" style={styles.slide} />
            </DefaultButton>
            {slide.landingPic !== '' && (
              <DefaultButton
                hitSlop={{ left: 15, right: 15, top: 10, bottom: 10 }}
                style={styles.more}
                onPress={() => navigation.navigate('RetailersLandingPic', { landingPic: slide.landingPic })}
              >
                <Text style={styles.moreText}>View more</Text>
                <Vector icon={ChevronRight} size={pt(28)} color={COLORS.white} />
              </DefaultButton>
            )}
          </View>
        ))}
      </Pager>
      <PageMarks look="onPicture" progress={progress} count={slides.length} />
    </View>
  )
})

const styles = StyleSheet.create({
  floor: { width: WIDTH, height: HEIGHT, marginHorizontal: pt(32) },
  slide: { width: WIDTH, height: HEIGHT },
  more: {
    position: 'absolute',
    right: pt(16),
    bottom: pt(16),
    height: pt(44),
    paddingLeft: pt(20),
    paddingRight: pt(12),
    borderRadius: pt(22),
    // White is lost on a light picture.
    backgroundColor: 'rgba(0, 0, 0, 0.45)',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
  },
  moreText: { ...FONTS.SFProText500, fontSize: pt(24), lineHeight: pt(32), color: COLORS.white },
})
