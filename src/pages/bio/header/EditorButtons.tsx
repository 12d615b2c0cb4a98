import { useNavigation } from '@react-navigation/native'
import Eye from 'lucide-react-native/icons/eye'
import { HeaderIcon } from '@/components/header/HeaderIcon'
import { trackClick } from '@/core/tracking/track'
import { editedPage } from '@/store/editor'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { PublishButton } from './PublishButton'

/** The way to the preview and, for a draft, to its publication. */
export function EditorButtons() {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const isDraft = useAppSelector(state => {
    const page = editedPage(state)
    return page && page.status !== 'Published'
  })
  const isLoading = useAppSelector(state => state.editor.previewSwitch)

  const openPreview = () => {
    trackClick(dispatch, { eventName: 'edit_view_btn', spmCurr: 'vavorudi.bioedit.view_btn' })
    navigation.navigate('BioPreview')
  }

  return (
    <>
      <HeaderIcon icon={Eye} label="Preview" disabled={isLoading} onPress={openPreview} />
      {isDraft && <PublishButton />}
    </>
  )
}
