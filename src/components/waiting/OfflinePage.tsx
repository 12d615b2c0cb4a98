import WifiOff from 'lucide-react-native/icons/wifi-off'
import type { StyleProp, TextStyle } from 'react-native'
import { OFFLINEDESC } from '@/core/messages/OFFLINEDESC'
import { TroublePage } from './TroublePage'

interface OfflinePageProps {
  desc?: string
  descStyle?: StyleProp<TextStyle>
  reload: () => void
}

/** Shown when a screen's load has failed for want of a connection. */
export const OfflinePage = ({ desc = OFFLINEDESC.OFFINTERENT, ...page }: OfflinePageProps) => (
  <TroublePage {...page} desc={desc} icon={WifiOff} title="No Internet Connection" />
)
