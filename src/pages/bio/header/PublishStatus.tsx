import CircleCheck from 'lucide-react-native/icons/circle-check'
import { ActivityIndicator, StyleSheet, View } from 'react-native'
import { HeaderTitle } from '@/components/header/HeaderTitle'
import { Icon } from '@/components/pictures/Icon'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { editedPage } from '@/store/editor'
import { useAppSelector } from '@/store/rootStore'
import { timeText } from '@/utils/dateText'

/** When a published page was last changed, or that its newest change is on its way. */
export function PublishStatus() {
  const updatedTime = useAppSelector(state => {
    const page = editedPage(state)
    return page?.status === 'Published' && page.metadata.updatedTime
  })
  const isSaving = useAppSelector(state => state.editor.fetchingSaveMyTemplateDetail)

  if (!updatedTime) return null
  return (
    <View style={styles.status}>
      {isSaving ? (
        <ActivityIndicator size={pt(28)} color={COLORS.weightBlack} />
      ) : (
        <Icon type="image" source={CircleCheck} style={styles.mark} color={COLORS.weightBlack} />
      )}
      <HeaderTitle text={isSaving ? 'Publishing' : `Published: ${timeText(updatedTime)}`} style={styles.text} />
    </View>
  )
}

const styles = StyleSheet.create({
  status: { flexDirection: 'row', alignItems: 'center', gap: pt(10), flexShrink: 1 },
  mark: { width: pt(28), height: pt(28) },
  text: { fontSize: pt(24), lineHeight: pt(32) },
})
