import type { RootState } from './rootStore'
import { isSignedIn } from './userInfo'

/** Whether the creator has a page whose shop takes products. */
export const hasShop = ({ userInfo, editor }: RootState) =>
  isSignedIn(userInfo.loginStatus) && !!editor.myTemplateData.data?.length
