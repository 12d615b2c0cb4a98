import { useNavigation } from '@react-navigation/native'
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, StyleSheet } from 'react-native'
import { IconButton } from '@/components/buttons/IconButton'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { trackClick } from '@/core/tracking/track'
import { mouseDrag } from '@/platform/input/mouseDrag'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { CardTitle } from './HomeCard'
import { LessonCover } from './LessonCover'

const SHOWN = 4

/** The first lessons of the bootcamp, to swipe through; pulling on beyond the last one opens them all. */
export function Bootcamp() {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const lessons = useAppSelector(state => state.home.creatorCenterData)
  const hasMore = lessons.length > SHOWN
  if (!lessons.length) return null

  const openList = () => {
    trackClick(dispatch, {
      eventName: 'homepage_bc_list_click',
      spmCurr: 'vavorudi.homepage.bc_list_click',
      eventData: {},
    })
    navigation.navigate('BootcampList')
  }

  const pulled = ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
    const { contentOffset, contentSize, layoutMeasurement } = nativeEvent
    const beyond = contentOffset.x + layoutMeasurement.width - contentSize.width
    if (hasMore && beyond > layoutMeasurement.width / 4) navigation.navigate('BootcampList')
  }

  return (
    <>
      <CardTitle text="KELPA Bootcamp">
        {hasMore && (
          <IconButton
            type="image"
            source={ChevronRight}
            style={styles.arrow}
            color={COLORS.black2}
            onPress={openList}
            accessibilityLabel="All lessons"
          />
        )}
      </CardTitle>
      <ScrollView
        ref={mouseDrag}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
        onScrollEndDrag={pulled}
      >
        {lessons.slice(0, SHOWN).map(({ id, image }, place) => (
          <LessonCover
            key={id}
            id={id}
            address={image.originalUrl}
            position={place + 1}
            eventName="homepage_bc_click"
            spmCurr="vavorudi.homepage.bc_click"
            style={styles.cover}
          />
        ))}
      </ScrollView>
    </>
  )
}

const styles = StyleSheet.create({
  arrow: { width: pt(40), height: pt(40) },
  strip: { paddingHorizontal: pt(32), gap: pt(20) },
  cover: { width: pt(598), height: pt(313) },
})
