import type { RootState } from './rootReducer'

/** When the creator signed up, in milliseconds. */
export const signUpTime = ({ userInfo }: RootState) =>
  (Number.parseInt(userInfo.userInfoData.data?.signUpUtc ?? '0', 10) || 0) * 1000
