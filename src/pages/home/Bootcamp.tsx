import { useNavigation } from '@react-navigation/native'
import ChevronRight from 'lucide-react-native/icons/chevron-right'
import { type NativeScrollEvent, type NativeSyntheticEvent, ScrollView, StyleSheet } from 'react-native'
import { DefaultButton } from '@/components/DefaultButton'
import { IconButton } from '@/components/IconButton'
import { Image } from '@/components/Image'
import { pt } from '@/core/pt'
import { COLORS } from '@/core/styles'
import { trackClick } from '@/core/track'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import type { Id } from '@/types/common'
import { CardTitle } from './HomeCard'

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

  const openLesson = (id: Id, position: number) => {
    trackClick(dispatch, {
      eventName: 'homepage_bc_click',
      spmCurr: `vavorudi.homepage.bc_click.${position}`,
      eventData: { bootcamp_id: id, pos: position },
    })
    navigation.navigate('BootcampDetail', { id })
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
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
        onScrollEndDrag={pulled}
      >
        {lessons.slice(0, SHOWN).map(({ id, image }, place) => (
          <DefaultButton
            key={id}
            onPress={() => openLesson(id, place + 1)}
            activeOpacity={0.8}
            accessibilityLabel={`Lesson ${place + 1}`}
          >
            <Image source={{ uri: image?.originalUrl }} resizeMode="cover" style={styles.cover} />
          </DefaultButton>
        ))}
      </ScrollView>
    </>
  )
}

const styles = StyleSheet.create({
  arrow: { width: pt(40), height: pt(40) },
  strip: { paddingHorizontal: pt(32), gap: pt(20) },
  cover: { width: pt(598), height: pt(313), borderRadius: pt(12), backgroundColor: COLORS.gray8 },
})
