import { type ComponentType, useEffect, useState } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { TextButton } from '@/components/buttons/TextButton'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { reportMessage } from '@/platform/system/crash'
import { ButtonGallery } from './ButtonGallery'
import { CarouselGallery } from './CarouselGallery'
import { DragGallery } from './DragGallery'
import { FieldGallery } from './FieldGallery'
import { GuidanceGallery } from './GuidanceGallery'
import { IconGallery } from './IconGallery'
import { ListGallery } from './ListGallery'
import { OverlayGallery } from './OverlayGallery'
import { SharingGallery } from './SharingGallery'
import { SheetGallery } from './SheetGallery'
import { SwipeGallery } from './SwipeGallery'
import { Samples } from './samples/Samples'
import { ScreenLinks } from './samples/ScreenLinks'
import { TabGallery } from './TabGallery'

/** Every piece of the kit in its states and the developers' samples, to be looked at and tried by hand. */
export function HomeStack() {
  const [Page, setPage] = useState<ComponentType>()
  const [isHeld, setIsHeld] = useState(false)
  useEffect(() => reportMessage('something went wrong')) // each time it is drawn

  if (Page)
    return (
      <View style={styles.page}>
        <TextButton title="Close" size="small" color="light" onPress={() => setPage(undefined)} />
        <Page />
      </View>
    )

  return (
    <ScrollView scrollEnabled={!isHeld} style={styles.page} contentContainerStyle={styles.content}>
      <ScreenLinks />
      <OverlayGallery />
      <SheetGallery />
      <FieldGallery />
      <DragGallery />
      <SwipeGallery />
      <ButtonGallery />
      <TabGallery />
      <CarouselGallery />
      <IconGallery />
      <ListGallery open={page => setPage(() => page)} />
      <GuidanceGallery />
      <SharingGallery />
      <Samples holdScroll={setIsHeld} />
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  content: { padding: pt(24), paddingBottom: pt(120), gap: pt(48) },
})
