import { StyleSheet } from 'react-native'
import { OfflinePage } from '@/components/waiting/OfflinePage'
import { pt } from '@/core/look/pt'
import { OFFLINEDESC } from '@/store/editorPosition'

/** In place of pages that could not be loaded. */
export const TemplatesOffline = ({ reload }: { reload: () => void }) => (
  <OfflinePage desc={OFFLINEDESC.SAVEERROR} descStyle={styles.text} reload={reload} />
)

const styles = StyleSheet.create({
  text: { width: pt(560), letterSpacing: pt(-1) },
})
