import type { Envelope } from '@/types/common'

/** The account service's own sign of success. */
export const checkresponseCdoe = ({ meta }: Envelope) => meta.code === 0
