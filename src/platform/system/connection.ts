import NetInfo from '@react-native-community/netinfo'

// Otherwise it asks an address of its own again and again whether the internet can be reached.
NetInfo.configure({ reachabilityShouldRun: () => false })

/** Calls back with whether there is a network, now and at every change; gives the function that ends it. */
export function onConnectionChange(listener: (isConnected: boolean) => void) {
  let last: boolean | null = null
  return NetInfo.addEventListener(({ isConnected }) => {
    if (isConnected === null || isConnected === last) return
    last = isConnected
    listener(isConnected)
  })
}
