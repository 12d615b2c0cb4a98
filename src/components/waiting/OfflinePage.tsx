import WifiOff from 'lucide-react-native/icons/wifi-off'
import type { StyleProp, TextStyle } from 'react-native'
import { TroublePage } from './TroublePage'

interface OfflinePageProps {
  /** One of the texts in `OFFLINEDESC`. */
  desc: string
  descStyle?: StyleProp<TextStyle>
  reload: () => void
}

/** Shown when a screen's load has failed for want of a connection. */
export const OfflinePage = (props: OfflinePageProps) => (
  <TroublePage {...props} icon={WifiOff} title="No Internet Connection" />
)
