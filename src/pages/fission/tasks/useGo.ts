import { useNavigation } from '@react-navigation/native'
import { saveTemplate } from '@/actions/bio/pages'
import { useMoveOn } from '@/components/screens/useMoveOn'
import { trackClick } from '@/core/tracking/track'
import { fissionEvent } from '@/pages/fission/fissionEvent'
import { setSkeletonModuleType } from '@/store/editor'
import { setCurrentProductEditPosition } from '@/store/editorPosition'
import { useAppStore } from '@/store/rootStore'
import { SPECIAL_COLUMN } from '@/types/referralCodes'

/** Leads to where the tasks of a group are done. */
export function useGo() {
  const navigation = useNavigation()
  const moveOn = useMoveOn()
  const { dispatch, getState } = useAppStore()

  function toPage() {
    const { myTemplateData, myTemplateDataDone, myTemplateDetail } = getState().editor
    const page = myTemplateDetail.data
    dispatch(setSkeletonModuleType(page?.parentId ?? 'module7'))
    // Without an id the editor loads the page in use, which may not have come yet.
    const hasNone = !page && myTemplateDataDone && !myTemplateData.data?.length
    if (hasNone) void dispatch(saveTemplate({ moduleName: 'Module7', index: 0, moveOn }))
    else navigation.navigate('BioEdit', { id: page?.id })
  }

  function toRetailers() {
    dispatch(setCurrentProductEditPosition('FOR_REATILERS_SHOW'))
    navigation.navigate('Retailers')
  }

  return (specialColumn: number) => {
    const isAboutPage = specialColumn === SPECIAL_COLUMN.Bio
    const eventData = { new_user_program_type: isAboutPage ? 'bio' : 'links' }
    trackClick(dispatch, fissionEvent('inviteepage', 'newuser_program_click_go', eventData))
    if (isAboutPage) toPage()
    else toRetailers()
  }
}
