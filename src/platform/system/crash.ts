import { captureException, captureMessage, init, wrap } from '@sentry/react-native'
import type { ComponentType } from 'react'

let isOn = false

/** Reports crashes of the app to this address; without one its code doesn't even run. */
export function withCrashReports(Root: ComponentType, dsn: string): ComponentType {
  if (!dsn) return Root
  isOn = true
  init({ dsn, tracesSampleRate: 1 })
  return wrap(Root)
}

/** Tries out whether reports arrive. */
export function reportMessage(text: string) {
  if (isOn) captureMessage(text, 'debug')
}

/** Tells the developers of an error that the app goes on from. */
export function reportMistake(error: unknown) {
  console.error(error)
  if (isOn) captureException(error)
}
