import { init, wrap } from '@sentry/react-native'
import type { ComponentType } from 'react'

/** Reports crashes of the app to this address; without one its code doesn't even run. */
export function withCrashReports(Root: ComponentType, dsn: string): ComponentType {
  if (!dsn) return Root
  init({ dsn, tracesSampleRate: 1 })
  return wrap(Root)
}
