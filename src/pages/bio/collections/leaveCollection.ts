import { CommonActions, type NavigationAction, useNavigation } from '@react-navigation/native'
import { saveAllCollectionDetail } from '@/actions/bio/saveCollection'
import { showAlert } from '@/core/messages/showAlert'
import { endCollectionEdit } from '@/store/collections'
import { useAppDispatch } from '@/store/rootStore'

/** Leaves the collection being edited. What was changed is saved, in the background, or given up. */
export function useLeaveCollection() {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()

  return (isSaved: boolean, way: NavigationAction = CommonActions.goBack()) => {
    if (isSaved) void dispatch(saveAllCollectionDetail())
    dispatch(endCollectionEdit())
    navigation.dispatch(way)
  }
}

/** Asks what becomes of the changes, then leaves. */
export function useLeaveQuestion() {
  const navigation = useNavigation()
  const leave = useLeaveCollection()

  return (way?: NavigationAction) => {
    const front = () => navigation.getState()?.routes.at(-1)?.key
    const asked = front()
    // The screen in front may be one above the collection. Once another has come, the answer leads nowhere.
    const answer = (isSaved: boolean) => () => {
      if (front() === asked) leave(isSaved, way)
    }
    showAlert({
      title: 'Leave without saving?',
      desc: 'Are you sure you want to leave this page without saving? Any unsaved information will be deleted.',
      buttonOptions: [
        { text: 'Discard', onPress: answer(false) },
        { text: 'Save', onPress: answer(true) },
      ],
    })
  }
}
