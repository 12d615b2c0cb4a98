import { useEffect, useRef } from 'react'
import { getIsShownTipsStatus, setIsShownTipsStatus } from '@/actions/visualsearch/cameraTips'
import { StorageUtil } from '@/core/storage/StorageUtil'
import { trackClick } from '@/core/tracking/track'
import { useAppSelector, useAppStore } from '@/store/rootStore'
import { accountId, isSignedIn } from '@/store/userInfo'
import { randomString } from '@/utils/randomString'

/** True once a guest on this phone was asked for. */
const VISUAL_SEARCH_KEY = 'VISUAL_SEARCH_KEY'

const markOf = (viewer: string) => ({ service: 'camera', key: `showTips${viewer}` })

/** Whether the camera explains itself: once to each account, and once to the guests of a phone. */
export function useTips() {
  const { dispatch, getState } = useAppStore()
  const isShown = useAppSelector(state => state.camera.isShowTips)
  const viewer = useRef('')

  useEffect(() => {
    const check = async () => {
      const { userInfo } = getState()
      const account = isSignedIn(userInfo.loginStatus) && accountId(userInfo)
      if (!account && (await StorageUtil.get(VISUAL_SEARCH_KEY))) return
      viewer.current = account || randomString(10)
      void dispatch(getIsShownTipsStatus(markOf(viewer.current)))
      if (!account) await StorageUtil.save(VISUAL_SEARCH_KEY, true)
    }
    void check()
  }, [dispatch, getState])

  function confirm() {
    void dispatch(setIsShownTipsStatus(markOf(viewer.current)))
    trackClick(dispatch, {
      eventName: 'tkph_tkphguide_layer_btn_gotit_click',
      spmCurr: 'vavorudi.tkph.tkphguide_layer_btn_gotit_click',
    })
  }

  return { isShown, confirm }
}
