import { View } from 'react-native'
import { Site } from '@/components/screens/Site'
import type { ScreenProps } from '@/types/routes'

/** Shows a legal document. */
export function BrowserScreen({ route }: ScreenProps<'PreviewPdf'>) {
  const url = route.params?.url
  return url ? <Site source={{ uri: url }} style={{ flex: 1 }} /> : <View />
}
