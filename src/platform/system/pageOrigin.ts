import { type TurboModule, TurboModuleRegistry } from 'react-native'

interface SourceCode extends TurboModule {
  getConstants(): { scriptURL?: string | null }
}

const codeAddress = TurboModuleRegistry.get<SourceCode>('SourceCode')?.getConstants().scriptURL

/** A phone has no page. During development its code, and so its services, come from the developer's computer. */
export const pageOrigin = codeAddress?.match(/^https?:\/\/[^/]+/)?.[0] ?? ''
