import { ScrollView, StyleSheet } from 'react-native'
import { DefaultButton } from '@/components/DefaultButton'
import { Image } from '@/components/Image'
import { LoadingPage } from '@/components/LoadingPage'
import { OfflinePage } from '@/components/OfflinePage'
import { pt } from '@/core/pt'
import { COLORS } from '@/core/styles'
import { trackClick } from '@/core/track'
import { OFFLINEDESC } from '@/store/editorPosition'
import { useAppDispatch } from '@/store/rootStore'
import type { Id } from '@/types/common'
import type { ScreenProps } from '@/types/routes'
import { useLessons } from './useLessons'
import { usePictureSize } from './usePictureSize'

export function BootcampList({ navigation }: ScreenProps<'BootcampList'>) {
  const dispatch = useAppDispatch()
  const { lessons, isLoading, reload } = useLessons()
  const isReady = usePictureSize(lessons[0]?.image?.mediumUrl) !== undefined

  if (!lessons.length && !isLoading) return <OfflinePage desc={OFFLINEDESC.OFFINTERENT} reload={reload} />
  if (!isReady) return <LoadingPage />

  const openLesson = (id: Id, position: number) => {
    trackClick(dispatch, {
      eventName: 'bclist_bc_click',
      spmCurr: `vavorudi.kelpabootcamp.bclist.${position}`,
      eventData: { bootcamp_id: id, pos: position },
    })
    navigation.navigate('BootcampDetail', { id })
  }

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.list}>
      {lessons.map(({ id, image }, place) => (
        <DefaultButton
          key={id}
          onPress={() => openLesson(id, place + 1)}
          activeOpacity={0.8}
          accessibilityLabel={`Lesson ${place + 1}`}
        >
          <Image source={{ uri: image?.mediumUrl }} resizeMode="cover" style={styles.cover} />
        </DefaultButton>
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  list: { paddingHorizontal: pt(32), paddingVertical: pt(28), gap: pt(28) },
  cover: { width: pt(686), height: pt(360), borderRadius: pt(12), backgroundColor: COLORS.gray8 },
})
