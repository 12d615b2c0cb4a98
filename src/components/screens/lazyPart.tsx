import { type ComponentType, type ReactNode, useEffect } from 'react'
import { fetchSoon, type Load, useLoaded } from './useLoaded'

/** Between two tries to fetch what is already wanted. */
const PAUSE = 2000

/**
 * A piece that the first screen can do without. Its code is fetched right after that screen, before anybody asks
 * for it.
 */
export function lazyPart<Props extends object>(load: () => Promise<ComponentType<Props>>): ComponentType<Props> {
  fetchSoon(load)
  return props => <LazyPart load={load} partProps={props} />
}

interface LazyPartProps {
  load: Load
  partProps?: object
  /** Keeps its place until the code is there. */
  fallback?: ReactNode
}

export function LazyPart({ load, partProps, fallback = null }: LazyPartProps) {
  const { Loaded, hasFailed, tryAgain } = useLoaded(load)

  useEffect(() => {
    if (!hasFailed) return
    const timer = setTimeout(tryAgain, PAUSE)
    return () => clearTimeout(timer)
  }, [hasFailed, tryAgain])

  return Loaded ? <Loaded {...partProps} /> : fallback
}
