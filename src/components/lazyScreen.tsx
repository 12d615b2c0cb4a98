import { type ComponentType, useEffect, useState } from 'react'
import { OFFLINEDESC } from '@/store/editorPosition'
import { OfflinePage } from './OfflinePage'

type Load = () => Promise<ComponentType>

const loaded = new Map<Load, ComponentType>()

/**
 * A screen whose code is loaded when it is first opened.
 * React's own `lazy` would hold a screen back for 300 ms, however fast its code is there.
 */
// biome-ignore lint/suspicious/noExplicitAny: each screen takes the parameters of its own route
export function lazyScreen(load: () => Promise<ComponentType<any>>): ComponentType {
  return props => <LazyScreen load={load} screenProps={props} />
}

function LazyScreen({ load, screenProps }: { load: Load; screenProps: object }) {
  const [Screen, setScreen] = useState(() => loaded.get(load))
  const [hasFailed, setHasFailed] = useState(false)

  useEffect(() => {
    if (Screen || hasFailed) return
    void load()
      .then(screen => {
        loaded.set(load, screen)
        setScreen(() => screen)
      })
      .catch(error => {
        setHasFailed(true)
        throw error
      })
  }, [load, Screen, hasFailed])

  // Browsers fetch the code of a screen over the network.
  if (hasFailed) return <OfflinePage desc={OFFLINEDESC.OFFINTERENT} reload={() => setHasFailed(false)} />
  return Screen ? <Screen {...screenProps} /> : null
}
