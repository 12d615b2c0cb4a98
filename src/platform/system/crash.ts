import { captureException, captureMessage, type Event, init, wrap } from '@sentry/react-native'
import type { ComponentType } from 'react'

let isOn = false

/** Leaves out what follows the "?" of an address: codes, and tokens good for a new password. */
function withoutQuery<Note extends { data?: Record<string, unknown> }>(note: Note): Note {
  const { 'http.query': _query, 'http.fragment': _fragment, ...data } = note.data ?? {}
  for (const field of ['url', 'http.url']) {
    if (typeof data[field] === 'string') data[field] = data[field].split(/[?#]/)[0]
  }
  return { ...note, data }
}

const withoutQueries = <Report extends Event>(report: Report): Report => ({
  ...report,
  breadcrumbs: report.breadcrumbs?.map(withoutQuery),
})

/** Reports crashes of the app to this address; without one its code doesn't even run. */
export function withCrashReports(Root: ComponentType, dsn: string): ComponentType {
  if (!dsn) return Root
  isOn = true
  const options = {
    dsn,
    tracesSampleRate: 1,
    beforeBreadcrumb: withoutQuery,
    beforeSendSpan: withoutQuery,
    beforeSend: withoutQueries,
    beforeSendTransaction: withoutQueries,
    // An iPhone would note each request once more, and report that of a crash of its own without asking here.
    enableNetworkBreadcrumbs: false,
  }
  init(options)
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
