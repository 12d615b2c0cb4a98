import { ScrollView, StyleSheet } from 'react-native'
import { LoadingPage } from '@/components/waiting/LoadingPage'
import { OfflinePage } from '@/components/waiting/OfflinePage'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { LessonCover } from './LessonCover'
import { useLessons } from './useLessons'
import { usePictureSize } from './usePictureSize'

/** All lessons of the bootcamp. */
export function BootcampList() {
  const { lessons, isLoading, reload } = useLessons()
  const isReady = usePictureSize(lessons[0]?.image.mediumUrl) !== undefined

  if (!lessons.length && !isLoading) return <OfflinePage reload={reload} />
  if (!isReady) return <LoadingPage />

  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.list}>
      {lessons.map(({ id, image }, place) => (
        <LessonCover
          key={id}
          id={id}
          address={image.mediumUrl}
          position={place + 1}
          eventName="bclist_bc_click"
          spmCurr="vavorudi.kelpabootcamp.bclist"
          style={styles.cover}
        />
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  list: { paddingHorizontal: pt(32), paddingVertical: pt(28), gap: pt(28) },
  cover: { width: pt(686), height: pt(360) },
})
