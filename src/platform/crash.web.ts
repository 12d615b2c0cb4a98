import type { ComponentType } from 'react'

// The browser version is for trying the app out: nobody reads its crashes.

export function startCrashReports(_dsn: string) {}

export const withCrashReports = <Props>(Root: ComponentType<Props>) => Root
