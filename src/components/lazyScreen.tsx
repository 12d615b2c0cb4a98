import { type ComponentType, lazy } from 'react'

/** A screen whose code is loaded when it is first opened. */
export function lazyScreen<Props extends object>(load: () => Promise<ComponentType<Props>>) {
  return lazy(async () => ({ default: await load() }))
}
