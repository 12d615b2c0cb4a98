import { checkDezPop } from '@/actions/app/guide'
import { readRemoteStorage, writeRemoteStorage } from '@/core/client/remoteStorage'
import { noAnswer } from '@/core/client/requestFailure'
import { showModal } from '@/core/messages/showModal'
import type { MoveOn } from '@/core/moveOn'
import { trackAlert, trackClick } from '@/core/tracking/track'
import { type AppDispatch, createAppAsyncThunk } from '@/store/rootStore'

const KEY = 'notNewPostForSevenDay'
const QUESTION =
  'Your followers seem to have trouble visting your DEZ page. Would you like to take a look and keep it up to date?'

/** Asks about a DEZ page that has gone stale, unless the creator has answered before or has left. */
export const askAboutStaleDez = createAppAsyncThunk(
  'DEZ/askAboutStaleDez',
  async ({ moveOn, showDezPosts }: { moveOn: MoveOn; showDezPosts: () => void }, { dispatch, getState }) => {
    const { DEZ, userInfo } = getState()
    if (!DEZ.dezSelfData.timeoutForUpdate || !userInfo.userInfoData.data?.dezUserName) return
    const answer = await readRemoteStorage('bio', KEY).catch(noAnswer)
    if (answer === undefined) moveOn(() => dispatch(ask(showDezPosts)))
  },
)

const ask = (showDezPosts: () => void) => (dispatch: AppDispatch) => {
  const answer = (confirm: string, goOn?: () => void) => () => {
    void dispatch(checkDezPop(false))
    void writeRemoteStorage('bio', KEY, 'false').catch(noAnswer)
    trackClick(dispatch, {
      eventName: 'post_layer_click',
      spmCurr: 'vavorudi.bioedit.alert_btn',
      eventData: { confirm },
    })
    goOn?.()
  }
  trackAlert(dispatch, { eventName: 'post_layer_expo', spmCurr: 'vavorudi.bioedit.alert' }, { desc: QUESTION })
  // The steps of the guidance wait meanwhile.
  void dispatch(checkDezPop(true))
  showModal({
    desc: QUESTION,
    onCancel: answer('Cancel'),
    okText: 'Update',
    onOk: answer('Update', showDezPosts),
  })
}
