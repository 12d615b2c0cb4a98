import { useRoute } from '@react-navigation/native'
import RotateCw from 'lucide-react-native/icons/rotate-cw'
import { StyleSheet } from 'react-native'
import { SearchBar } from '@/components/fields/SearchBar'
import { BackButton } from '@/components/header/BackButton'
import { CloseButton } from '@/components/header/CloseButton'
import { HeaderIcon } from '@/components/header/HeaderIcon'
import { HeaderTitle } from '@/components/header/HeaderTitle'
import type { HeaderTable } from '@/components/header/NavBarConfig'
import { pt } from '@/core/look/pt'
import { FONTS } from '@/core/look/styles'
import { trackClick } from '@/core/tracking/track'
import { refreshConvertWebview } from '@/store/convert'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import type { ScreenProps } from '@/types/routes'

const styles = StyleSheet.create({
  search: { flexShrink: 1, marginLeft: 0, borderRadius: pt(4) },
})

const searchField = <SearchBar style={styles.search} searchInputStyle={FONTS.SFProText400} fontSize={pt(28)} />

/** Where creators find products and retailers. */
export const storeHeaders: HeaderTable = {
  BioSearch: {
    left: <BackButton eventName="search_back_click" spmCurr="vavorudi.search.back_btn" />,
    middle: searchField,
    right: null,
  },
  ProductList: {
    left: <BackButton eventName="search_list_back_click" spmCurr="vavorudi.search_list.back_btn" />,
    middle: searchField,
    right: null,
  },
  Retailers: {
    left: <BackButton eventName="retailer_back" spmCurr="vavorudi.retailer.back_btn" />,
    middle: searchField,
    right: null,
  },
  RetailersSearch: { left: <BackButton />, middle: searchField, right: null },
  BioSearchRecs: {
    left: <BackButton eventName="back_recs" spmCurr="vavorudi.recs.back" />,
    middle: <HeaderTitle text="KELPA Recommendation" />,
  },
  BioSearchMySaved: {
    left: <BackButton eventName="back_my_saved" spmCurr="vavorudi.mys.back" />,
    middle: <HeaderTitle text="My Saved" />,
  },
  BioConvertProductList: {
    left: <BackButton />,
    middle: <HeaderTitle text="Affiliate Product and Recommendations" />,
  },
  RetailersDetail: {
    left: <CloseButton eventName="close_retailer_detailer" spmCurr="vavorudi.retailer_det.close" />,
    middle: <RetailerName />,
    right: <RefreshButton />,
  },
  PaymentDetail: {
    left: <CloseButton eventName="close_retailer_detailer" spmCurr="vavorudi.retailer_det.close" />,
    middle: <HeaderTitle text="PAYOUT DETAILS" />,
  },
  ProductBuyNow: {
    left: <CloseButton />,
    middle: <ShopName />,
    right: <RefreshButton />,
  },
  ProductSecondH5: { left: <BackButton />, middle: <ActivityTitle /> },
  MySaved: { left: <BackButton />, middle: <SavedCount /> },
  KelpaStoreSearchHistory: { left: <BackButton />, middle: <HeaderTitle display text="KELPA STORE" /> },
  KelpaStoreProductList: { left: <BackButton />, middle: <HeaderTitle display text="KELPA STORE" /> },
  Cover: { left: <BackButton />, middle: <HeaderTitle text="Visual Search" /> },
  VisualSearchListForBio: { left: <VisualSearchBack />, middle: <HeaderTitle text="Visual Search" /> },
  VisualSearchListForKelpaStore: { left: <VisualSearchBack />, middle: <HeaderTitle text="Visual Search" /> },
}

function RetailerName() {
  const name = useAppSelector(state => state.retailers.currentSelectRetailer?.item?.brandName)
  return <HeaderTitle text={name} />
}

function ShopName() {
  const { params } = useRoute<ScreenProps<'ProductBuyNow'>['route']>()
  return <HeaderTitle text={params?.name} />
}

function ActivityTitle() {
  const { params } = useRoute<ScreenProps<'ProductSecondH5'>['route']>()
  return <HeaderTitle display text={params?.title || 'KELPA STORE'} />
}

function SavedCount() {
  const count = useAppSelector(state => state.kelpaStore.kelpaStoreMySavedList?.collectTotal ?? 0)
  return <HeaderTitle display text={`SAVED | ${count}`} />
}

/** Loads the open shop page again. */
function RefreshButton() {
  const dispatch = useAppDispatch()

  const refresh = () => {
    trackClick(dispatch, { eventName: 'refresh_retailer_detailer', spmCurr: 'vavorudi.retailer_det.refresh' })
    dispatch(refreshConvertWebview(true))
  }

  return <HeaderIcon icon={RotateCw} label="Refresh" onPress={refresh} />
}

/** A search's origin, as its events name it. */
const SEARCH_ORIGINS: Record<string, string | undefined> = {
  HOME: 'homepage_visualsearch_list',
  POST: 'addpost_visualsearch_list',
  PRODUCT: 'addproduct_visualsearch_list',
}

function VisualSearchBack() {
  const origin = useAppSelector(state => SEARCH_ORIGINS[state.camera.visualSearchFrom])
  return (
    <BackButton
      eventName={origin ? `${origin}_back_click` : ''}
      spmCurr={origin ? `vavorudi.${origin}.back_click` : ''}
    />
  )
}
