import { spokenAlone } from './spoken'

/** For the sign of anything that loads. */
export const loadingRole = { ...spokenAlone, accessibilityRole: 'progressbar', accessibilityLabel: 'Loading' } as const
