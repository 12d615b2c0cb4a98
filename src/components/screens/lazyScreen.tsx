import type { ComponentType } from 'react'
import { OfflinePage } from '@/components/waiting/OfflinePage'
import { OFFLINEDESC } from '@/store/editorPosition'
import { type Load, useLoaded } from './useLoaded'

/** A screen whose code is loaded when it is first opened. */
export function lazyScreen<Props extends object>(load: () => Promise<ComponentType<Props>>): ComponentType<Props> {
  return props => <LazyScreen load={load} screenProps={props} />
}

function LazyScreen({ load, screenProps }: { load: Load; screenProps: object }) {
  const { Loaded, hasFailed, tryAgain } = useLoaded(load)
  if (hasFailed) return <OfflinePage desc={OFFLINEDESC.OFFINTERENT} reload={tryAgain} />
  return Loaded ? <Loaded {...screenProps} /> : null
}
