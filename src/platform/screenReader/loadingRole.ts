import { spokenAlone } from './spoken'

/** For the sign of anything that loads. */
export const loadingRole = { ...spokenAlone, accessibilityRole: 'progressbar', accessibilityLabel: 'Loading' } as const

/** For one that shows how much is done. Phones read the number out only if they know the least and the most. */
export const progressRole = (name: string, percent: number) => ({
  ...loadingRole,
  accessibilityLabel: name,
  'aria-valuemin': 0,
  'aria-valuenow': percent,
  'aria-valuemax': 100,
})
