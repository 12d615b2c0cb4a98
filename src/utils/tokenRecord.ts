import type { LoginAnswer, TokenRecord } from '@/types/account'

/** The tokens of a login as the app keeps them; none when the service refused it. */
export function tokenRecord(answer: Partial<LoginAnswer> | undefined): TokenRecord | undefined {
  const { auth, account } = answer?.data ?? {}
  if (answer?.meta?.code !== 0 || !auth?.accessToken) return undefined
  return {
    access_token: auth.accessToken,
    refresh_token: auth.refreshToken ?? '',
    accessTokenExpires: auth.accessTokenExpires ?? '',
    refreshTokenExpires: auth.refreshTokenExpires ?? '',
    user_id: account?.id ?? '',
  }
}
