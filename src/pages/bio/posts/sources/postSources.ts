/** Where posts come from, in the order of their tabs. */
export const POST_TABS = [
  { source: 'Instagram', bubble: 'IG', event: 'ins' },
  { source: 'Tiktok', bubble: 'TT', event: 'tik' },
  { source: 'DEZ', bubble: 'DEZ', event: 'dez' },
  { source: 'Upload', bubble: 'UPLOAD', event: 'upl' },
] as const

export type PostSource = (typeof POST_TABS)[number]['source']
