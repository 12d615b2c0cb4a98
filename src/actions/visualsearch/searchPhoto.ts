import { beginProductSearch } from '@/actions/product/beginProductSearch'
import { searchProductByPicture } from '@/actions/product/product'
import { type RequestFailure, requestFailure } from '@/core/client/requestFailure'
import { uploadFile } from '@/core/client/uploadFile'
import { tellUnreadable } from '@/core/gallery'
import { tellFailure } from '@/core/messages/tellFailure'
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
    const path = await cut().catch(tellUnreadable)
    if (!path || signal.aborted) return

    const tell = (failure: RequestFailure) => {
      if (!signal.aborted && !getState().camera.isStopJump) dispatch(tellFailure(failure, 'OFFINTERENT'))
    }

    trackPageExposure(dispatch, { eventName: 'selitm_img_expo', spmCurr: 'vavorudi.selitm.img_expo' })
    const startTime = Date.now()
    dispatch(setLocalSearchImageUrl(path))
    try {
      const { address } = await uploadFile({ path, type: 'image/png', signal })
      const isForBio = getState().editorPosition.currentProductEditPosition === 'FOR_BIO'
      const results = isForBio ? 'VisualSearchListForBio' : 'VisualSearchListForKelpaStore'
      // The keyword and the filters of an earlier search would hide what looks alike.
      dispatch(beginProductSearch('', results))
      dispatch(setSearchImageUrl(address))
      const open = () => void (signal.aborted || moveOn(screen => screen.navigate(results)))
      const failure = await dispatch(searchProductByPicture({ startTime, open })).unwrap()
      if (failure) tell(failure)
    } catch (error) {
      tell(requestFailure(error))
    }
  },
)
