import { getUserInfoData } from '@/actions/account/session'
import { showAtOnce } from '@/actions/showAtOnce'
import { _get, _post } from '@/core/client/client'
import { requestFailure } from '@/core/client/requestFailure'
import { showMention } from '@/core/messages/showMention'
import { setDezSelfData, setFirstImport, setProgress } from '@/store/DEZ'
import { type AppDispatch, createAppAsyncThunk, type RootState } from '@/store/rootStore'
import { changeUser } from '@/store/userInfo'
import type { UserRecord } from '@/types/account'
import type { DezSelf } from '@/types/dez'
import { dezCheck, dezSelf } from '@/utils/answers/dez'
import { sleep } from '@/utils/sleep'
import { getPostList } from './post'

const POLL = 3000
let nextPoll: ReturnType<typeof setTimeout>

const userOf = ({ userInfo }: RootState) => userInfo.userInfoData.data

const check = (url: string, options: { quiet?: boolean; purpose?: string } = {}) =>
  _post({ apiUrl: '/kelpa/v1/dez/url/check', bio: true, ...options, url }, dezCheck)

export const checkDEZAccount = (url: string) => check(url)

const startImport = (url: string, source: DezSelf['source']) =>
  _post({ apiUrl: '/kelpa/v1/dez/post/jobs', bio: true, url, source })

type Binding = Pick<UserRecord, 'dezUserName' | 'dezUrl'>

const UNBOUND: Binding = { dezUserName: '', dezUrl: '' }

/** Imports the posts of a DEZ page, now and from now on. */
export const bindDEZaccount = createAppAsyncThunk('DEZ/bindDEZaccount', async (binding: Binding, { dispatch }) => {
  dispatch(setProgress(0))
  dispatch(setFirstImport('running'))
  const bind = () => startImport(binding.dezUrl, 'UserSourceDez')
  const isDone = await dispatch(showAtOnce(changeUser(binding), changeUser(UNBOUND), bind))
  if (!isDone) dispatch(setFirstImport('none'))
  // It runs all the same where only the answer was lost.
  await dispatch(getDEZstatus())
})

/** Asks how the import gets on, again and again until it has ended. */
export const getDEZstatus = createAppAsyncThunk(
  'DEZ/getDEZstatus',
  async (_: undefined, { dispatch, getState }): Promise<void> => {
    clearTimeout(nextPoll)
    const userId = userOf(getState())?.id
    if (!userId) return
    const askAgain = () => {
      nextPoll = setTimeout(() => dispatch(getDEZstatus()), POLL)
    }

    try {
      // quiet: it would raise the same alert every few seconds, over whatever the creator does meanwhile
      const { data } = await _get({ apiUrl: '/kelpa/v1/dez/user/self', bio: true, quiet: true }, dezSelf)
      dispatch(setDezSelfData(data))
      const { status, type, progress } = data.latestPostJob
      if (status === 'JobStatusRunning') {
        // One that came from a link goes on in silence.
        if (type === 'JobTypeInit' && data.source !== 'UserSourceLink') {
          dispatch(setProgress(progress))
          dispatch(setFirstImport('running'))
        }
        askAgain()
      } else if (getState().DEZ.firstImport === 'running') {
        // Just after the binding there may be no job yet.
        if (status || getState().DEZ.progress) await dispatch(celebrate())
        else askAgain()
      }
    } catch (error) {
      if (!requestFailure(error).isCanceled && getState().DEZ.firstImport === 'running') askAgain()
    }
  },
)

const celebrate = () => async (dispatch: AppDispatch, getState: () => RootState) => {
  dispatch(setProgress(100))
  dispatch(setFirstImport('complete'))
  void dispatch(getPostList())
  const userId = userOf(getState())?.id
  await sleep(1000)
  if (userOf(getState())?.id !== userId) return
  dispatch(setFirstImport('celebrated'))
  await Promise.all([sleep(3000), dispatch(getUserInfoData())])
  dispatch(setFirstImport('none'))
}

/** Ends the import. The page counts as unbound at once. */
export const unBindDEZ = createAppAsyncThunk('DEZ/unBindDEZ', async (_: undefined, { dispatch, getState }) => {
  const { dezUserName, dezUrl } = userOf(getState()) ?? UNBOUND
  const undo = (dispatch: AppDispatch) => {
    dispatch(changeUser({ dezUserName, dezUrl }))
    // the service may have ended it all the same
    void dispatch(getUserInfoData())
  }
  const unbind = () => _post({ apiUrl: '/kelpa/v1/dez/unbind', bio: true })
  if (!(await dispatch(showAtOnce(changeUser(UNBOUND), undo, unbind)))) return
  void dispatch(showMention({ mentionText: 'DEZ account URL cleared' }))
  void dispatch(getUserInfoData())
})

/** A link of the page that leads to the creator's DEZ page binds that one too, in silence. */
export const bindLinkedDez = createAppAsyncThunk('DEZ/bindLinkedDez', async (url: string, { dispatch, getState }) => {
  const { isValid } = await check(url, { quiet: true, purpose: url })
  if (!isValid) return
  if (!userOf(getState())?.dezUserName) await startImport(url, 'UserSourceLink')
  else if (getState().DEZ.dezSelfData.source === 'UserSourceLink') {
    await _post({ apiUrl: '/kelpa/v1/dez/url', bio: true, url })
  } else return
  void dispatch(getUserInfoData())
  void dispatch(getDEZstatus())
})
