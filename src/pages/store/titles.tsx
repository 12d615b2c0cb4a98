import { useRoute } from '@react-navigation/native'
import { HeaderTitle } from '@/components/header/HeaderTitle'
import { useAppSelector } from '@/store/rootStore'
import type { ScreenProps } from '@/types/routes'

export function ShopName() {
  const { params } = useRoute<ScreenProps<'ProductBuyNow'>['route']>()
  return <HeaderTitle text={params?.name} />
}

export function ActivityTitle() {
  const { params } = useRoute<ScreenProps<'ProductSecondH5'>['route']>()
  return <HeaderTitle display text={params?.title || 'KELPA STORE'} />
}

export function SavedCount() {
  const isKnown = useAppSelector(state => state.kelpaStore.kelpaStoreMySavedListDone)
  const count = useAppSelector(state => state.kelpaStore.kelpaStoreMySavedList.collectTotal ?? 0)
  return <HeaderTitle display text={isKnown ? `SAVED | ${count}` : 'SAVED'} />
}
