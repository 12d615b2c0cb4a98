import { unsentPages } from '@/actions/bio/unsentEdits'
import { cancelAccountRequests } from '@/core/client/pendingRequests'
import { setNeedFirstPop } from '@/store/activityPop'
import { cleanMyTemplateData, cleanMyTemplateDetail, setUnsentEdit } from '@/store/editor'
import { setTemplateListPosition, TEMPLATE_LIST_POSITION_ENUM } from '@/store/editorPosition'
import { type RootState, resetSlices } from '@/store/rootReducer'
import { createAppAsyncThunk, rootStore } from '@/store/rootStore'
import { setEnvelopeAlert } from '@/store/taxPop'
import { clearUserInfo, LOGIN_STATUS, setLoginStatus } from '@/store/userInfo'
import { anonyLog } from './signIn'

/** Slices that hold what belongs to an account, or is marked with it. */
const ACCOUNT_SLICES: (keyof RootState)[] = [
  // My Account and the bio page
  'account',
  'profile',
  'link',
  'socialsData',
  'post',
  'DEZ',
  'remoteStorage',
  'collections',
  'share',
  'imageSlice',
  // Home, link conversion and visual search
  'home',
  'convert',
  'linkCovert',
  'camera',
  // searches, and products with the hearts of whoever saved them
  'kelpaStore',
  'product',
  'filterIndex',
  // money
  'earnings',
  'pendingEarnings',
  'confirmedEarnings',
  'failedEarnings',
  'billingDetails',
  // dashboards
  'data',
  'dataPosts',
  'dataProducts',
  'dataBioSites',
  'dataDetail',
  'dataCoreMetricsSlice',
  'audience',
  // referrals
  'fission',
  'reward',
]

/** Forgets who was signed in and everything that was theirs. The guest's tokens stay. */
export const cleanUserData = createAppAsyncThunk('User/cleanUserData', (_: undefined, { dispatch }) => {
  dispatch(setLoginStatus(LOGIN_STATUS.NONE))
  dispatch(clearUserInfo())
  dispatch(resetSlices(ACCOUNT_SLICES))
  dispatch(cleanMyTemplateData())
  dispatch(cleanMyTemplateDetail())
  dispatch(setTemplateListPosition(TEMPLATE_LIST_POSITION_ENUM.ALL))
  dispatch(setEnvelopeAlert(false))
  dispatch(setNeedFirstPop(false))
})

/** Leaves nothing of whoever is signed in behind and goes on as a guest. */
export function signOut() {
  for (const id of unsentPages(rootStore.getState())) rootStore.dispatch(setUnsentEdit({ id }))
  endSession()
}

/** Ends a session that the services no longer accept. Edits that they never got wait for the creator's next login. */
export function endSession() {
  cancelAccountRequests()
  void rootStore.dispatch(cleanUserData())
  void rootStore.dispatch(anonyLog())
}
