import type { ComponentType } from 'react'

/** The browser version is for trying the app out: nobody reads its crashes. */
export const withCrashReports = (Root: ComponentType, _dsn: string) => Root

export const reportMessage = (_text: string) => {}

export const reportMistake = (error: unknown) => console.error(error)
