import { StyleSheet } from 'react-native'
import { anonyLog } from '@/actions/account/signIn'
import { getRetailersLinkSearch } from '@/actions/retailers/retailers'
import { GuidePop } from '@/components/guidance/GuidePop'
import { LoadingPage } from '@/components/waiting/LoadingPage'
import { OfflinePage } from '@/components/waiting/OfflinePage'
import { WINDOW } from '@/core/look/pt'
import { RetailerMissing } from '@/pages/retailers/list/RetailerMissing'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { LOGIN_STATUS } from '@/store/userInfo'
import type { ScreenProps } from '@/types/routes'
import { landingAddress } from './landingAddress'
import { Shop } from './Shop'
import { useReload } from './useReload'
import { useShopVisit } from './useShopVisit'

/** The shop of the chosen retailer. */
export function RetailersDetail({ route }: ScreenProps<'RetailersDetail'>) {
  const { from, link } = route.params ?? {}
  const address = useAppSelector(landingAddress)
  const isSearching = useAppSelector(state => state.retailers.fetchingRetailersLinkSearch)
  useShopVisit(from, link)

  if (link && isSearching) return <LoadingPage />
  if (!address) return <NoShop link={link} />
  return (
    <>
      <Shop address={address} from={from} />
      <GuidePop id="postRetailersDetail" style={styles.guide} showArrow />
      <GuidePop id="productRetailersDetail" style={styles.guide} showArrow />
    </>
  )
}

/** Without an answer it can be asked for again; an answer without a retailer is final. */
function NoShop({ link }: { link?: string }) {
  const dispatch = useAppDispatch()
  const isVisitor = useAppSelector(state => state.userInfo.loginStatus === LOGIN_STATUS.NONE)
  const isAnswered = useAppSelector(state => !link || 'item' in state.retailers.currentSelectRetailer)

  const reload = () => {
    if (isVisitor) void dispatch(anonyLog())
    if (link && !isAnswered) void dispatch(getRetailersLinkSearch({ link }))
  }
  useReload(reload)

  if (isAnswered && !isVisitor) return <RetailerMissing />
  return <OfflinePage reload={reload} />
}

const styles = StyleSheet.create({
  guide: { bottom: WINDOW.height * 0.15 },
})
