import { addIGPostToMasnory, saveIGAutoSaveStatus } from '@/actions/bio/importPosts'
import { HeaderAction } from '@/components/header/HeaderAction'
import { useMoveOn } from '@/components/screens/useMoveOn'
import { trackClick } from '@/core/tracking/track'
import { tickedMedia } from '@/store/post'
import { type RootState, useAppDispatch, useAppSelector } from '@/store/rootStore'

/** Something is ticked, or the switch for later imports was moved. */
function canSave({ post }: RootState) {
  const { IGAutoSaveCurrentStatus, IGAutoSaveOriginStatus } = post
  const stored = IGAutoSaveOriginStatus || undefined
  const isSwitched = IGAutoSaveCurrentStatus !== '' && IGAutoSaveCurrentStatus !== stored?.value
  return tickedMedia(post).length > 0 || isSwitched
}

export function SaveImportedPosts() {
  const moveOn = useMoveOn()
  const dispatch = useAppDispatch()

  const save = async () => {
    trackClick(dispatch, { eventName: 'save_click', spmCurr: 'vavorudi.sp.save_btn' })
    const isStored = await dispatch(saveIGAutoSaveStatus()).unwrap()
    if (isStored) void dispatch(addIGPostToMasnory({ moveOn }))
  }

  return <HeaderAction title="Save" disabled={!useAppSelector(canSave)} onPress={save} />
}
