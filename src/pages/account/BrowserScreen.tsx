import { View } from 'react-native'
import { WebView } from '@/platform/views/WebView'
import type { ScreenProps } from '@/types/routes'

/** Shows a legal document. */
export function BrowserScreen({ route }: ScreenProps<'PreviewPdf'>) {
  const url = route.params?.url
  return url ? <WebView source={{ uri: url }} style={{ flex: 1 }} /> : <View />
}
