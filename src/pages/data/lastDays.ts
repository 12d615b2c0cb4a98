import dayjs from 'dayjs'

/** So many days up to yesterday, but none before the sign-up. */
export const lastDays = (days: number, signUp: number) => ({
  beginDate: Math.max(dayjs().subtract(days, 'day').valueOf(), signUp),
  endDate: dayjs().subtract(1, 'day').valueOf(),
})
