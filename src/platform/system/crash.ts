import { captureException, init, wrap } from '@sentry/react-native'
import type { ComponentType } from 'react'

let isOn = false

/** Reports crashes of the app to this address; without one its code doesn't even run. */
export function withCrashReports(Root: ComponentType, dsn: string): ComponentType {
  if (!dsn) return Root
  isOn = true
  init({ dsn, tracesSampleRate: 1 })
  return wrap(Root)
}

/** Tells the developers of an error that the app goes on from. */
export function reportMistake(error: unknown) {
  console.error(error)
  if (isOn) captureException(error)
}
