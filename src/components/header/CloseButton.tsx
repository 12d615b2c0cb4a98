import X from 'lucide-react-native/icons/x'
import type { TrackEvent } from '@/types/tracking'
import { BackButton } from './BackButton'

export function CloseButton(event: Partial<TrackEvent>) {
  return <BackButton {...event} icon={X} label="Close" />
}
