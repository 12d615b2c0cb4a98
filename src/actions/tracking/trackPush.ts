import { trackEntry } from '@/core/tracking/trackEntry'
import type { AppDispatch, RootState } from '@/store/rootStore'
import { addTrackEntry } from '@/store/track'
import { setPushInfoTrackMap, setPushInfoTrackPending } from '@/store/trackUtil'
import { LOGIN_STATUS } from '@/store/userInfo'
import type { PushInfoItem } from '@/types/tracking'

/** Remembers an opened push notification, each once. */
export const setPushInfoTrackPendingAsync =
  (item: PushInfoItem) => (dispatch: AppDispatch, getState: () => RootState) => {
    const { pushInfoTrackMap, pushInfoTrackPending } = getState().trackUtil
    if (pushInfoTrackMap[item.message_id]) return
    dispatch(setPushInfoTrackPending([...pushInfoTrackPending, item]))
    dispatch(setPushInfoTrackMap({ ...pushInfoTrackMap, [item.message_id]: item.message_id }))
  }

/** Reports the opened notifications as one click, as soon as there is a guest or a creator to report for. */
export const postPushInfoTrackMobileBatch =
  ({ eventName }: { eventName: string }) =>
  (dispatch: AppDispatch, getState: () => RootState) => {
    const { trackUtil, userInfo } = getState()
    if (!trackUtil.pushInfoTrackPending.length || userInfo.loginStatus === LOGIN_STATUS.NONE) return
    const entry = dispatch(
      trackEntry('click', {
        eventName,
        spmCurr: `vavorudi.${eventName}`,
        eventData: trackUtil.pushInfoTrackPending,
      }),
    )
    dispatch(addTrackEntry({ ...entry, event_info: { ...entry.event_info, s_clk: 1 } }))
    dispatch(setPushInfoTrackPending([]))
    dispatch(setPushInfoTrackMap({}))
  }
