import { useNavigation } from '@react-navigation/native'
import ChevronLeft from 'lucide-react-native/icons/chevron-left'
import { useEffect, useEffectEvent } from 'react'
import { StyleSheet } from 'react-native'
import { addPageSaveClick, hasCollectionEdits } from '@/actions/bio/editCollection'
import { HeaderAction } from '@/components/header/HeaderAction'
import { HeaderIcon } from '@/components/header/HeaderIcon'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { showMention } from '@/core/messages/showMention'
import { useLeaveCollection, useLeaveQuestion } from '@/pages/bio/collections/leaveCollection'
import { useAppDispatch, useAppSelector, useAppStore } from '@/store/rootStore'

/** Asks before a collection is left, by whatever way if something would be lost. */
export function LeaveCollection() {
  const navigation = useNavigation()
  const { getState } = useAppStore()
  const ask = useLeaveQuestion()
  const askAbout = useEffectEvent(ask)
  useEffect(
    () =>
      navigation.addListener('beforeRemove', event => {
        // An ended session has taken the changes with it already.
        if (!hasCollectionEdits(getState())) return
        event.preventDefault()
        askAbout(event.data.action)
      }),
    [navigation, getState],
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
