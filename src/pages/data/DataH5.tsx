import { WebPage } from '@/components/screens/WebPage'
import type { ScreenProps } from '@/types/routes'

/** What a row of the insights leads to. */
export const DataH5 = ({ route }: ScreenProps<'DataH5'>) => <WebPage uri={route.params?.uri} />
