import { beginProductSearch } from '@/actions/product/beginProductSearch'
import { searchProductByPicture } from '@/actions/product/product'
import { noAnswer } from '@/core/client/requestFailure'
import { uploadFile } from '@/core/client/uploadFile'
import { OFFLINEDESC } from '@/core/messages/OFFLINEDESC'
import { showMention } from '@/core/messages/showMention'
import type { MoveOn } from '@/core/moveOn'
import { trackPageExposure } from '@/core/tracking/track'
import { setIsStopJump } from '@/store/camera'
import { setLocalSearchImageUrl, setSearchImageUrl } from '@/store/product'
import { createAppAsyncThunk } from '@/store/rootStore'
import { aimSearch } from './aimSearch'

interface PhotoSearch {
  /** Writes what is searched for into a file and gives its address. */
  cut: () => Promise<string>
  /** Aborted when the creator leaves or searches for something else: nothing opens any more. */
  signal: AbortSignal
  moveOn: MoveOn
}

/** Finds products that look like a part of a photo, and opens them. */
export const searchPhoto = createAppAsyncThunk(
  'Camera/searchPhoto',
  async ({ cut, signal, moveOn }: PhotoSearch, { dispatch, getState }) => {
    // Screens that were opened meanwhile have set the aim for themselves.
    dispatch(aimSearch())
    dispatch(setIsStopJump(false))
    const path = await cut()
    if (signal.aborted) return

    const tellFailure = () => {
      if (signal.aborted || getState().camera.isStopJump) return
      void dispatch(showMention({ mentionText: OFFLINEDESC.OFFINTERENT, mentionId: 'App', isUrgent: true }))
    }

    trackPageExposure(dispatch, { eventName: 'selitm_img_expo', spmCurr: 'vavorudi.selitm.img_expo' })
    const startTime = Date.now()
    dispatch(setLocalSearchImageUrl(path))
    const upload = await uploadFile({ path, type: 'image/png', signal }).catch(noAnswer)
    if (!upload) return tellFailure()
    // The keyword and the filters of an earlier search would hide what looks alike.
    dispatch(beginProductSearch())
    dispatch(setSearchImageUrl(upload.address))
    const open: MoveOn = move => void (signal.aborted || moveOn(move))
    if (!(await dispatch(searchProductByPicture({ startTime, moveOn: open })).unwrap())) tellFailure()
  },
)
