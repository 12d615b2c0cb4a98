import { useNavigation } from '@react-navigation/native'
import ChevronLeft from 'lucide-react-native/icons/chevron-left'
import { StyleSheet } from 'react-native'
import { showMention } from '@/actions/app/mention'
import { addPageSaveClick } from '@/actions/bio/editCollection'
import { saveAllCollectionDetail } from '@/actions/bio/saveCollection'
import { HeaderAction } from '@/components/header/HeaderAction'
import { HeaderIcon } from '@/components/header/HeaderIcon'
import { useMoveOn } from '@/components/screens/useMoveOn'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { showAlert } from '@/core/messages/showAlert'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'

/** Saves in the background: the list of collections follows when it is done. */
function useSaveCollection() {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()

  return () => {
    void dispatch(saveAllCollectionDetail())
    navigation.goBack()
  }
}

export function LeaveCollection() {
  const moveOn = useMoveOn()
  const save = useSaveCollection()

  const ask = () =>
    showAlert({
      title: 'Leave without saving?',
      desc: 'Are you sure you want to leave this page without saving? Any unsaved information will be deleted.',
      buttonOptions: [
        { text: 'Discard', onPress: () => moveOn(screen => screen.goBack()) },
        { text: 'Save', onPress: () => moveOn(save) },
      ],
    })

  return <HeaderIcon icon={ChevronLeft} label="Back" onPress={ask} />
}

export function SaveCollection() {
  const isNameFine = useAppSelector(state => state.collections.createIsAccordWithLimit)
  return <HeaderAction title="Save" style={styles.save} disabled={!isNameFine} onPress={useSaveCollection()} />
}

/** Takes the ticked entries over into the collection that is being edited. */
export function SaveAddedEntries() {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const canSave = useAppSelector(
    ({ collections: { isPostListCovered, postList } }) =>
      !isPostListCovered && postList.data?.some(({ checked, isCollectContent }) => checked || isCollectContent),
  )

  const save = () => {
    dispatch(addPageSaveClick())
    void dispatch(showMention({ mentionText: 'Collection updated.', mentionId: 'bioCollectionsEdit' }))
    navigation.goBack()
  }

  return <HeaderAction title="Save" style={styles.save} disabled={!canSave} onPress={save} />
}

const styles = StyleSheet.create({
  save: { ...FONTS.SFProText500, fontSize: pt(28), color: COLORS.weightBlack },
})
