import { setRange } from '@/store/data'
import type { AppDispatch, RootState } from '@/store/rootStore'
import { signUpTime } from '@/store/userInfo'
import { daysAgo, metricsDay } from '@/utils/metricsDay'

/** So many days up to yesterday, but none before the sign-up. */
export const lastDays = (days: number, signUp: number) => ({
  beginDate: Math.max(daysAgo(days), signUp),
  endDate: daysAgo(1),
})

/** Recent days move on, also while the app stays open overnight. Tells whether they did. */
export const catchUp = (dispatch: AppDispatch, getState: () => RootState) => {
  const { period, endDate } = getState().data
  const isYesterday = metricsDay(endDate / 1000) === metricsDay(daysAgo(1) / 1000)
  if (period === 'custom' || isYesterday) return false
  dispatch(setRange(lastDays(Number(period), signUpTime(getState()))))
  return true
}
