import { type TurboModule, TurboModuleRegistry } from 'react-native'

interface Networking extends TurboModule {
  clearCookies(callback: (hadSome: boolean) => void): void
}

/** Web pages in the app share one store of cookies, which outlives the pages and whoever signed in there. */
export const forgetWebLogins = () => TurboModuleRegistry.get<Networking>('Networking')?.clearCookies(() => {})
