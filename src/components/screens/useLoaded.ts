import { type ComponentType, useCallback, useEffect, useState } from 'react'
import { reportMistake } from '@/platform/system/crash'
import { firstPicture } from '@/platform/system/firstPicture'
import { whenIdle } from '@/utils/whenIdle'

// biome-ignore lint/suspicious/noExplicitAny: each component takes properties of its own
type Component = ComponentType<any>
export type Load = () => Promise<Component>

const loaded = new Map<Load, Component>()

async function fetchCode(load: Load) {
  const component = await load()
  loaded.set(load, component)
  return component
}

/** Fetches the code of a screen that will probably be opened next. */
export const fetchSoon = (load: Load) => void firstPicture.then(() => whenIdle(() => fetchCode(load).catch(() => {}))) // whoever needs it tries again

const isLostConnection = (error: unknown) => error instanceof Error && error.name === 'AsyncRequireError'

/**
 * A component as soon as its code is there; browsers fetch it over the network, which may fail.
 * React's own `lazy` would hold it back for 300 ms, however fast its code is there.
 */
export function useLoaded(load: Load) {
  const [Loaded, setLoaded] = useState(() => loaded.get(load))
  const [hasFailed, setHasFailed] = useState(false)

  useEffect(() => {
    if (Loaded || hasFailed) return
    void fetchCode(load)
      .then(component => setLoaded(() => component))
      .catch(error => {
        setHasFailed(true)
        if (!isLostConnection(error)) reportMistake(error)
      })
  }, [load, Loaded, hasFailed])

  const tryAgain = useCallback(() => setHasFailed(false), [])
  return { Loaded, hasFailed, tryAgain }
}
