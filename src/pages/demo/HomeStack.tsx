import { ScrollView, StyleSheet } from 'react-native'
import { pt } from '@/core/pt'
import { COLORS } from '@/core/styles'
import { ButtonGallery } from './ButtonGallery'
import { DragGallery } from './DragGallery'
import { FieldGallery } from './FieldGallery'
import { IconGallery } from './IconGallery'
import { ListGallery } from './ListGallery'
import { OverlayGallery } from './OverlayGallery'
import { TabGallery } from './TabGallery'

/** Every piece of the kit in its states, to be looked at and tried by hand. */
export function HomeStack() {
  return (
    <ScrollView style={styles.page} contentContainerStyle={styles.content}>
      <OverlayGallery />
      <FieldGallery />
      <DragGallery />
      <ButtonGallery />
      <TabGallery />
      <IconGallery />
      <ListGallery />
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  content: { padding: pt(24), paddingBottom: pt(120), gap: pt(48) },
})
