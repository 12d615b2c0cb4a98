import { type ComponentType, type ReactNode, useEffect, useEffectEvent } from 'react'
import { fetchSoon, type Load, useLoaded } from './useLoaded'

/** Between two tries to fetch what is already wanted. */
const PAUSE = 2000

/**
 * A piece that the first screen can do without. Its code is fetched right after that screen, before anybody asks
 * for it. One that comes up at a press gets `onLost`, which tells why it doesn't.
 */
export function lazyPart<Props extends object>(
  load: () => Promise<ComponentType<Props>>,
  onLost?: (props: Props) => void,
): ComponentType<Props> {
  fetchSoon(load)
  return props => <LazyPart load={load} partProps={props} onLost={() => onLost?.(props)} />
}

interface LazyPartProps {
  load: Load
  partProps?: object
  /** Keeps its place until the code is there. */
  fallback?: ReactNode
  onLost?: () => void
}

export function LazyPart({ load, partProps, fallback = null, onLost }: LazyPartProps) {
  const { Loaded, hasFailed, tryAgain } = useLoaded(load)
  const tell = useEffectEvent(() => onLost?.())

  useEffect(() => {
    if (!hasFailed) return
    tell()
    const timer = setTimeout(tryAgain, PAUSE)
    return () => clearTimeout(timer)
  }, [hasFailed, tryAgain])

  return Loaded ? <Loaded {...partProps} /> : fallback
}
