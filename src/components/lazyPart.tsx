import type { ComponentType } from 'react'
import { whenIdle } from '@/utils/whenIdle'
import { fetchCode, type Load, useLoaded } from './useLoaded'

/**
 * A piece that the first screen can do without. Its code is fetched right after that screen, before anybody asks
 * for it.
 */
export function lazyPart<Props extends object>(load: () => Promise<ComponentType<Props>>): ComponentType<Props> {
  whenIdle(() => fetchCode(load).catch(() => {})) // without a network the first use tries again
  return props => <LazyPart load={load} partProps={props} />
}

function LazyPart({ load, partProps }: { load: Load; partProps: object }) {
  const { Loaded } = useLoaded(load)
  return Loaded ? <Loaded {...partProps} /> : null
}
