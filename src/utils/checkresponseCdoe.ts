import type { Envelope } from '@/types/common'

/** The account service's own sign of success. */
export const checkresponseCdoe = (answer: { data: { data?: Partial<Envelope> } } | undefined) =>
  answer?.data.data?.meta?.code === 0
