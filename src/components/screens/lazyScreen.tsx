import { useNavigation } from '@react-navigation/native'
import CloudDownload from 'lucide-react-native/icons/cloud-download'
import { type ComponentType, useEffect, useState } from 'react'
import { LoadingPage } from '@/components/waiting/LoadingPage'
import { OfflinePage } from '@/components/waiting/OfflinePage'
import { TroublePage } from '@/components/waiting/TroublePage'
import { onConnectionChange } from '@/platform/system/connection'
import { newRelease } from '@/platform/system/newRelease'
import { startAnew } from '@/platform/system/startAnew'
import { StandIn } from './StandIn'
import { type Load, useLoaded } from './useLoaded'

/** Code that is there sooner needs no sign that it is coming: it would only flicker. */
const PATIENCE = 300

/** A screen whose code is loaded when it is first opened. */
export function lazyScreen<Props extends object>(load: () => Promise<ComponentType<Props>>): ComponentType<Props> {
  return props => <LazyScreen load={load} screenProps={props} />
}

function LazyScreen({ load, screenProps }: { load: Load; screenProps: object }) {
  const { Loaded, hasFailed, tryAgain } = useLoaded(load)
  if (Loaded) return <Loaded {...screenProps} />
  return <StandIn>{hasFailed ? <LostScreen tryAgain={tryAgain} /> : <LoadingSign />}</StandIn>
}

/** Asks for the code by itself when the network is back, and when the creator comes back. */
function LostScreen({ tryAgain }: { tryAgain: () => void }) {
  const navigation = useNavigation()
  const [isOffline, setIsOffline] = useState(false)
  useEffect(() => navigation.addListener('focus', tryAgain), [navigation, tryAgain])

  useEffect(() => {
    let wasConnected = true
    return onConnectionChange(isConnected => {
      if (isConnected && !wasConnected) tryAgain()
      wasConnected = isConnected
      setIsOffline(!isConnected)
    })
  }, [tryAgain])

  if (isOffline || !newRelease.isOut) return <OfflinePage reload={tryAgain} />
  return (
    <TroublePage
      icon={CloudDownload}
      title="New Version"
      desc="KELPA has been updated. Refresh to go on."
      reload={() => void startAnew()}
    />
  )
}

function LoadingSign() {
  const [isShown, setIsShown] = useState(false)

  useEffect(() => {
    const timer = setTimeout(() => setIsShown(true), PATIENCE)
    return () => clearTimeout(timer)
  }, [])

  return isShown && <LoadingPage />
}
