import type { RootState } from '@/store/rootStore'
import { metricsDay } from '@/utils/metricsDay'

const DAY = 24 * 60 * 60

/** The chosen days as the statistics count them; the end lies behind the last one. */
export const chosenRange = ({ data }: RootState) => ({
  beginDate: metricsDay(data.beginDate / 1000),
  endDate: metricsDay(data.endDate / 1000) + DAY,
})
