import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { TokenRecord, UserRecord } from '@/types/account'
import { setters } from './setters'

export const LOGIN_STATUS = {
  NONE: 'NONE',
  USERNAME_SIGN_IN: 'USERNAME_SIGN_IN',
  APPLE_SIGN_IN: 'APPLE_SIGN_IN',
  ANONYMOUS: 'ANONYMOUS',
} as const
export type LoginStatus = keyof typeof LOGIN_STATUS

/** Why a login on another platform came to nothing. */
export const AUTH_ERROR = { REFUSED: 'refused', LOST: 'lost' } as const

const WEEK = 7 * 24 * 60 * 60 * 1000

interface SocialLogin {
  userId?: string
  userName?: string
  expired?: number
}

const initialState = {
  tokenInfoData: {} as Partial<TokenRecord>,
  /** The response of the last user request; its `data` is the record. */
  userInfoData: {} as { data?: UserRecord },
  IGInfoData: {} as SocialLogin,
  TTInfoData: {} as SocialLogin,
  localCoverImage: '',
  localProFileImage: '',
  localBacgroundImage: '',
  loginStatus: LOGIN_STATUS.NONE as LoginStatus,
  anonymousTokenInfo: {} as Partial<TokenRecord>,
  anonymousUserId: undefined as string | undefined,
  /** Of the mailed link by which the account signed up and in. */
  signUpToken: '',
  /** Where a completed login goes: back one screen, "Home" or "MySaved". */
  signInJumpTo: '' as '' | 'Home' | 'MySaved',
  fetchingCheckUserName: false,
  authError: '' as string | undefined,
  authData: undefined as unknown,
  userAgent: '',
  /** Milliseconds that the phone's clock is ahead of the services'; 0 while it is about right. */
  clockLead: 0,
  isLoginStatus: false,
  /** How many accounts this run of the app has forgotten. */
  forgotten: 0,
  fetchingUserInfoData: false,
}

export const userInfoSlice = createSlice({
  name: 'User',
  initialState,
  reducers: {
    ...setters(initialState),
    setTokenInfo(state, action: PayloadAction<Partial<TokenRecord>>) {
      state.tokenInfoData = { ...action.payload, date: Date.now() }
    },
    setUserInfo(state, action: PayloadAction<{ data?: UserRecord }>) {
      state.userInfoData = action.payload
    },
    /** Shows what has changed, also when the record can't be loaded again. What only the record can tell is `undefined`. */
    changeUser({ userInfoData: { data } }, { payload }: PayloadAction<Partial<UserRecord>>) {
      if (data) Object.assign(data, payload)
    },
    setIGInfoData(state, action: PayloadAction<SocialLogin>) {
      state.IGInfoData = { ...action.payload, expired: Date.now() + WEEK }
    },
    clearUserInfo(state) {
      // After a password reset the guest's tokens are the account's own.
      if (state.anonymousTokenInfo.user_id === state.tokenInfoData.user_id) state.anonymousTokenInfo = {}
      state.tokenInfoData = {}
      state.userInfoData = {}
    },
  },
})

export const {
  changeUser,
  clearUserInfo,
  setAnonymousTokenInfo,
  setAnonymousUserId,
  setAuthData,
  setAuthError,
  setClockLead,
  setFetchingCheckUserName,
  setFetchingUserInfoData,
  setIGInfoData,
  setIsLoginStatus,
  setLocalBacgroundImage,
  setLocalCoverImage,
  setLocalProFileImage,
  setLoginStatus,
  setSignInJumpTo,
  setSignUpToken,
  setTokenInfo,
  setUserAgent,
  setUserInfo,
} = userInfoSlice.actions

/** Signed in with an account of one's own, not as a guest. */
export const isSignedIn = (status: LoginStatus) =>
  status === LOGIN_STATUS.USERNAME_SIGN_IN || status === LOGIN_STATUS.APPLE_SIGN_IN

/** The id of the signed-in account; tokens that came by an e-mail link may lack it. */
export const accountId = ({ tokenInfoData, userInfoData }: typeof initialState) =>
  tokenInfoData.user_id || userInfoData.data?.id

/** Whether work that waits on the device is that of whoever is signed in. Some was noted before the owner was known. */
export const owns = (userInfo: typeof initialState, owner?: string) =>
  isSignedIn(userInfo.loginStatus) && (!owner || owner === accountId(userInfo))

/** Who earns with a link, guests included. */
export const creatorId = ({ userInfo }: { userInfo: typeof initialState }) =>
  userInfo.loginStatus === LOGIN_STATUS.ANONYMOUS ? userInfo.anonymousUserId : accountId(userInfo)

/** When the creator signed up, in milliseconds. */
export const signUpTime = ({ userInfo }: { userInfo: typeof initialState }) =>
  (Number.parseInt(userInfo.userInfoData.data?.signUpUtc ?? '0', 10) || 0) * 1000
