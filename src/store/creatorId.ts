import type { RootState } from './rootStore'
import { accountId, LOGIN_STATUS } from './userInfo'

/** Who earns with a link, guests included. */
export const creatorId = ({ userInfo }: RootState) =>
  userInfo.loginStatus === LOGIN_STATUS.ANONYMOUS ? userInfo.anonymousUserId : accountId(userInfo)
