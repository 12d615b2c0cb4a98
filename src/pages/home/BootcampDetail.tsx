import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useState } from 'react'
import { ScrollView, StyleSheet, useWindowDimensions } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { Image } from '@/components/pictures/Image'
import { LoadingPage } from '@/components/waiting/LoadingPage'
import { OfflinePage } from '@/components/waiting/OfflinePage'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { trackPageExposure } from '@/core/tracking/track'
import { useAppDispatch } from '@/store/rootStore'
import type { ScreenProps } from '@/types/routes'
import { PictureViewer } from './PictureViewer'
import { useLessons } from './useLessons'
import { usePictureSize } from './usePictureSize'

/** Free beside the pages, on both sides together. */
const MARGINS = 20

/** A lesson: its pages one below another, each to be looked at closely. */
export function BootcampDetail({ navigation, route }: ScreenProps<'BootcampDetail'>) {
  const dispatch = useAppDispatch()
  const id = route.params?.id
  const { lessons, isLoading, hasFailed, reload } = useLessons()
  const pages = lessons.find(lesson => lesson.id === id)?.image.largeUrl.android.value ?? []
  const isMissing = !isLoading && !pages.length
  const isGone = isMissing && !hasFailed
  const size = usePictureSize(pages[0])
  const { width: windowWidth } = useWindowDimensions()
  const { bottom } = useSafeAreaInsets()
  const [opened, setOpened] = useState<string>()

  useEffect(() => {
    trackPageExposure(dispatch, {
      eventName: 'bcdetail_bc_expo',
      spmCurr: 'vavorudi.kelpabootcamp.bcdetail',
      eventData: { bootcamp_id: id },
    })
  }, [dispatch, id])

  // A link may name a lesson that is no longer given.
  useFocusEffect(
    useCallback(() => {
      if (isGone) navigation.popTo('BootcampList')
    }, [isGone, navigation]),
  )

  if (isMissing && hasFailed) return <OfflinePage reload={reload} />
  if (!size) return <LoadingPage />

  const width = windowWidth - MARGINS
  const page = { width, height: Math.floor((size.height * width) / size.width) }
  return (
    <>
      <ScrollView style={styles.lesson} contentContainerStyle={[styles.pages, { paddingBottom: pt(28) + bottom }]}>
        {pages.map((address, place) => (
          <DefaultButton
            key={address}
            onPress={() => setOpened(address)}
            activeOpacity={0.9}
            accessibilityLabel={`Page ${place + 1}`}
          >
            <Image source={{ uri: address }} style={page} />
          </DefaultButton>
        ))}
      </ScrollView>
      <PictureViewer address={opened} onClose={() => setOpened(undefined)} />
    </>
  )
}

const styles = StyleSheet.create({
  lesson: { flex: 1, backgroundColor: COLORS.white },
  pages: { alignItems: 'center', paddingTop: pt(28) },
})
