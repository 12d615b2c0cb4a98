import { StyleSheet, View } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { pt } from '@/core/look/pt'
import { SIZES } from '@/core/look/styles'
import { trackClick } from '@/core/tracking/track'
import { publishedPage } from '@/store/editor'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import type { BioTemplate } from '@/types/template'
import { DraftList } from './DraftList'
import { PageCover } from './PageCover'
import { PageHeading } from './PageHeading'
import { useOpenPage } from './useOpenPage'

/** The published page, large, and the drafts below it. */
export function MyTemplatePage() {
  const dispatch = useAppDispatch()
  const openPage = useOpenPage()
  const published = useAppSelector(publishedPage)
  const open = useAppSelector(state => state.editor.myTemplateDetail.data)

  const goToEdit = (page: BioTemplate) => {
    trackClick(dispatch, {
      eventName: 'my_publish_tpl',
      spmCurr: 'vavorudi.bioi.my_publish_tpl',
      eventData: { template_id: open?.parentId, bio_template_id: open?.id },
    })
    openPage(page)
  }

  return (
    <View style={styles.column}>
      {published && (
        <View style={styles.card}>
          <PageHeading label="Published" updatedTime={published.metadata.updatedTime} />
          <DefaultButton
            accessibilityLabel="Edit published page"
            activeOpacity={0.7}
            onPress={() => goToEdit(published)}
          >
            <PageCover address={published.covers.h5} style={styles.cover} />
          </DefaultButton>
        </View>
      )}
      <DraftList />
    </View>
  )
}

const styles = StyleSheet.create({
  column: { marginTop: pt(56), marginBottom: pt(56), alignItems: 'center' },
  card: { width: SIZES.moduleCoverImageWidth, marginBottom: pt(60) },
  cover: {
    width: SIZES.moduleCoverImageWidth,
    height: SIZES.moduleCoverImageHeight,
    borderWidth: StyleSheet.hairlineWidth,
    borderColor: '#ddd',
  },
})
