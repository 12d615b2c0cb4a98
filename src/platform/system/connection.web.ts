/** Calls back with whether there is a network, now and at every change; gives the function that ends it. */
export function onConnectionChange(listener: (isConnected: boolean) => void) {
  const report = () => listener(navigator.onLine)
  report()
  window.addEventListener('online', report)
  window.addEventListener('offline', report)
  return () => {
    window.removeEventListener('online', report)
    window.removeEventListener('offline', report)
  }
}
