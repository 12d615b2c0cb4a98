import { init, wrap } from '@sentry/react-native'

/** Reports crashes to this address, or to nobody when it is empty. */
export function startCrashReports(dsn: string) {
  init({ dsn, enabled: dsn !== '', tracesSampleRate: 1 })
}

/** Wraps the root component, so that a report tells what was done before the crash. */
export const withCrashReports = wrap
