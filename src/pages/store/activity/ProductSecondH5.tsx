import { WebPage } from '@/components/screens/WebPage'
import type { ScreenProps } from '@/types/routes'

/** A campaign that is a web page. */
export const ProductSecondH5 = ({ route }: ScreenProps<'ProductSecondH5'>) => <WebPage uri={route.params?.uri} />
