import { daysAgo } from '@/utils/metricsDay'

/** So many days up to yesterday, but none before the sign-up. */
export const lastDays = (days: number, signUp: number) => ({
  beginDate: Math.max(daysAgo(days), signUp),
  endDate: daysAgo(1),
})
