import Trash from 'lucide-react-native/icons/trash-2'
import { useState } from 'react'
import { Platform, ScrollView, StyleSheet, View } from 'react-native'
import { deleteTemplate } from '@/actions/bio/pages'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { IconButton } from '@/components/buttons/IconButton'
import { pt } from '@/core/look/pt'
import { COLORS, SIZES } from '@/core/look/styles'
import { showModal } from '@/core/messages/showModal'
import { trackAlert, trackClick } from '@/core/tracking/track'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import type { Id } from '@/types/common'
import type { BioTemplate } from '@/types/template'
import { PageCover } from './PageCover'
import { PageHeading } from './PageHeading'
import { useOpenPage } from './useOpenPage'

const QUESTION = { title: 'Say goodbye to this template?', desc: 'This action cannot be undone.' }

/** The creator's unpublished pages, side by side. */
export function DraftList() {
  const dispatch = useAppDispatch()
  const openPage = useOpenPage()
  const pages = useAppSelector(state => state.editor.myTemplateData.data)
  const drafts = pages?.filter(page => page.status !== 'Published') ?? []
  const [deletions, setDeletions] = useState(0)
  const [leaving, setLeaving] = useState<Id[]>([])

  const click = (eventName: string, area: string, eventData: object) =>
    trackClick(dispatch, { eventName, spmCurr: `vavorudi.bioi.${area}`, eventData })

  const goToEdit = (page: BioTemplate, index: number) => {
    click('my_tpls_click', `my_tpls.${index + 1}`, { template_id: page.parentId, bio_template_id: page.id, pos: 1 })
    openPage(page)
  }

  const deleteModule = ({ id, parentId }: BioTemplate, index: number) => {
    click('my_tpl_del', `my_tpl_del.${index + 1}`, { template_id: parentId, bio_template_id: id, pos: index + 1 })
    trackAlert(dispatch, { eventName: 'my_tpl_layer_expo', spmCurr: 'vavorudi.bioi.alert.' }, QUESTION)
    const answer = (confirm: 'Cancel' | 'Sure') => click('my_tpl_layer_click', 'alert_btn.', { confirm })
    showModal({
      ...QUESTION,
      onCancel: () => answer('Cancel'),
      okText: 'Sure',
      onOk: () => {
        answer('Sure')
        setDeletions(deletions + 1)
        setLeaving(ids => [...ids, id])
        void dispatch(deleteTemplate(id)).then(() => setLeaving(ids => ids.filter(other => other !== id)))
      },
    })
  }

  return (
    // Android's row would stay scrolled beyond its new end.
    <ScrollView
      key={Platform.OS === 'ios' ? 0 : deletions}
      horizontal
      bounces={false}
      nestedScrollEnabled
      style={styles.row}
    >
      {drafts.map((page, index) => (
        <View key={page.id} style={styles.card}>
          <PageHeading label="Draft" updatedTime={page.metadata.updatedTime} />
          <DefaultButton
            accessibilityLabel={`Edit draft ${index + 1}`}
            activeOpacity={0.7}
            onPress={() => goToEdit(page, index)}
            style={styles.coverBlock}
          >
            <PageCover address={page.covers.h5} style={styles.cover} />
            <View style={styles.shade} />
          </DefaultButton>
          {!leaving.includes(page.id) && (
            <IconButton
              accessibilityLabel={`Delete draft ${index + 1}`}
              type="image"
              source={Trash}
              onPress={() => deleteModule(page, index)}
              style={styles.delete}
              size={pt(28)}
            />
          )}
        </View>
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  row: { width: SIZES.moduleCoverImageWidth },
  card: { width: pt(468), marginRight: pt(16) },
  coverBlock: { marginTop: pt(14) },
  cover: { width: pt(468), height: pt(564) },
  shade: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0,0,0,0.3)' },
  delete: {
    position: 'absolute',
    top: pt(84),
    right: pt(24),
    width: pt(50),
    height: pt(50),
    borderRadius: pt(25),
    backgroundColor: COLORS.white,
  },
})
