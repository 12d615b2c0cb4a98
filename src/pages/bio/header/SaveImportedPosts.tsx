import { addIGPostToMasnory, saveIGAutoSaveStatus } from '@/actions/bio/importPosts'
import { HeaderAction } from '@/components/header/HeaderAction'
import { useMoveOn } from '@/components/screens/useMoveOn'
import { trackClick } from '@/core/tracking/track'
import { isAutoSaveMoved, tickedMedia } from '@/store/post'
import { type RootState, useAppDispatch, useAppSelector } from '@/store/rootStore'

const canSave = ({ post }: RootState) => tickedMedia(post).length > 0 || isAutoSaveMoved(post)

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
