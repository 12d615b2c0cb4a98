import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { StyleSheet, View } from 'react-native'
import { ActionBar } from '@/components/tabs/ActionBar'
import { COLORS } from '@/core/look/styles'
import { trackClick, trackPageExposure } from '@/core/tracking/track'
import { setTemplateListPosition, TEMPLATE_LIST_POSITION_ENUM } from '@/store/editorPosition'
import { type AppDispatch, type RootState, useAppDispatch, useAppSelector } from '@/store/rootStore'
import { AllTemplate } from './AllTemplate'
import { MyTemplate } from './MyTemplate'

const { ALL, MY } = TEMPLATE_LIST_POSITION_ENUM

/** The styles to start another page from, and the creator's own pages. */
export function TemplateList() {
  const dispatch = useAppDispatch()
  const showsAll = useAppSelector(state => state.editorPosition.templateListPosition === ALL)

  useFocusEffect(
    useCallback(() => {
      dispatch(reportMyPages)
    }, [dispatch]),
  )

  const showAll = () => {
    dispatch(setTemplateListPosition(ALL))
    trackClick(dispatch, { eventName: 'nav_all_click', spmCurr: 'vavorudi.bioi.nav_all_tpl' })
  }
  const showMine = () => {
    dispatch(setTemplateListPosition(MY))
    trackClick(dispatch, { eventName: 'nav_my_tpl_click', spmCurr: 'vavorudi.bioi.nav_my_tpl' })
    dispatch(reportMyPages)
  }

  return (
    <View style={styles.page}>
      <ActionBar num={2} active={showsAll ? 0 : 1} leftBtnClick={showAll} rightBtnClick={showMine} />
      {showsAll ? <AllTemplate /> : <MyTemplate />}
    </View>
  )
}

function reportMyPages(dispatch: AppDispatch, getState: () => RootState) {
  const { editorPosition, editor } = getState()
  if (editorPosition.templateListPosition !== MY) return
  const { parentId, id } = editor.myTemplateDetail.data ?? {}
  trackPageExposure(dispatch, {
    eventName: 'my_tpl_expo',
    spmCurr: 'vavorudi.bioi.my_publish_tpl',
    eventData: { template_id: parentId, bio_template_id: id, pos: 1 },
  })
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
})
