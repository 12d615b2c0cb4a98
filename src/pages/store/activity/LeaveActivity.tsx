import { useNavigation, useRoute } from '@react-navigation/native'
import ChevronLeft from 'lucide-react-native/icons/chevron-left'
import { BackButton } from '@/components/header/BackButton'
import { HeaderIcon } from '@/components/header/HeaderIcon'
import { openTab } from '@/core/openTab'
import type { ScreenProps } from '@/types/routes'

/** Whoever came by a link finds the store behind the campaign. */
export function LeaveActivity() {
  const navigation = useNavigation()
  const { params } = useRoute<ScreenProps<'ProductSecond'>['route']>()
  if (!params?.from) return <BackButton />
  return <HeaderIcon icon={ChevronLeft} label="Back" onPress={() => openTab(navigation, 'Product')} />
}
