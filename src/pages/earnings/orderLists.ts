/** What the three lists of orders say and report. */
export const ORDER_LISTS = {
  pendingEarnings: {
    label: 'Pending:',
    figure: 'pending',
    event: 'pending_earing',
    place: (part: string) => `vavorudi.pe.${part}.`,
  },
  confirmedEarnings: {
    label: 'Confirmed:',
    figure: 'confirmed',
    event: 'confirmed_earning',
    place: (part: string) => `vavorudi.ce.${part}`,
  },
  failedEarnings: {
    label: 'Failed:',
    figure: 'failed',
    event: 'failed_earing',
    place: (part: string) => `vavorudi.pe.${part}.`,
  },
} as const

export const EARNING_SORTS = [
  { value: 'DATE_TO_LOW', label: 'Default' },
  { value: 'AMOUNT_TO_LOW', label: 'Amount: high to low' },
  { value: 'AMOUNT_TO_HIGH', label: 'Amount: low to high' },
] as const
