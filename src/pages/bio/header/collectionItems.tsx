import { CommonActions, type NavigationAction, useNavigation } from '@react-navigation/native'
import ChevronLeft from 'lucide-react-native/icons/chevron-left'
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet } from 'react-native'
import { addPageSaveClick, hasCollectionEdits } from '@/actions/bio/editCollection'
import { saveAllCollectionDetail } from '@/actions/bio/saveCollection'
import { HeaderAction } from '@/components/header/HeaderAction'
import { HeaderIcon } from '@/components/header/HeaderIcon'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { showAlert } from '@/core/messages/showAlert'
import { showMention } from '@/core/messages/showMention'
import { endCollectionEdit } from '@/store/collections'
import { rootStore, useAppDispatch, useAppSelector } from '@/store/rootStore'

/** Leaves the collection being edited. What was changed is saved, in the background, or given up. */
function useLeaveCollection() {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()

  return (isSaved: boolean, way: NavigationAction = CommonActions.goBack()) => {
    if (isSaved) void dispatch(saveAllCollectionDetail())
    dispatch(endCollectionEdit())
    navigation.dispatch(way)
  }
}

/** Asks before a collection is left, by whatever way if something would be lost. */
export function LeaveCollection() {
  const navigation = useNavigation()
  const leave = useLeaveCollection()

  const ask = (way?: NavigationAction) => {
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

  const askAbout = useEffectEvent(ask)
  useEffect(
    () =>
      navigation.addListener('beforeRemove', event => {
        // An ended session has taken the changes with it already.
        if (!hasCollectionEdits(rootStore.getState())) return
        event.preventDefault()
        askAbout(event.data.action)
      }),
    [navigation],
  )

  return <HeaderIcon icon={ChevronLeft} label="Back" onPress={() => ask()} />
}

export function SaveCollection() {
  const leave = useLeaveCollection()
  const isNameFine = useAppSelector(state => state.collections.createIsAccordWithLimit)
  return <HeaderAction title="Save" style={styles.save} disabled={!isNameFine} onPress={() => leave(true)} />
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
    void dispatch(showMention({ mentionText: 'Collection updated.' }))
    navigation.goBack()
  }

  return <HeaderAction title="Save" style={styles.save} disabled={!canSave} onPress={save} />
}

const styles = StyleSheet.create({
  save: { ...FONTS.SFProText500, fontSize: pt(28), color: COLORS.weightBlack },
})
