import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { checkGotItStep } from '@/actions/app/guide'
import { serveShop } from '@/actions/retailers/serveShop'
import { refreshConvertWebview } from '@/store/convert'
import { setCurrentSelectRetailer, setFetchingRetailersLinkSearch } from '@/store/retailers'
import { rootStore } from '@/store/rootStore'
import { GUIDE_POPS } from '@/utils/guidePops'

const { dispatch, getState } = rootStore

/** The creator looks at the shop first. */
const EXPLAINED_AFTER = 3000

const EXPLANATIONS: Record<string, (typeof GUIDE_POPS)['postRetailersDetail'] | undefined> = {
  post: GUIDE_POPS.postRetailersDetail,
  product: GUIDE_POPS.productRetailersDetail,
}

/** Explains a shop to those who add its products to their page, and lets go of the retailer at its end. */
export function useShopVisit(from = '') {
  const navigation = useNavigation()

  useEffect(() => {
    dispatch(refreshConvertWebview(false))
  }, [])

  // Only who came to add products gets a list of them.
  useEffect(() => (from ? undefined : dispatch(serveShop)), [from])

  useEffect(() => {
    const explanation = EXPLANATIONS[from]
    if (!explanation) return
    const timer = setTimeout(() => void dispatch(checkGotItStep(explanation)), EXPLAINED_AFTER)
    return () => clearTimeout(timer)
  }, [from])

  useEffect(() => {
    const selected = () => getState().retailers.currentSelectRetailer
    let left: ReturnType<typeof selected> | undefined
    const stop = navigation.addListener('beforeRemove', () => {
      left = selected()
    })
    return () => {
      stop()
      // While this screen moved out of sight, another retailer may have been picked.
      if (selected() !== left) return
      dispatch(setFetchingRetailersLinkSearch(false))
      dispatch(setCurrentSelectRetailer({}))
    }
  }, [navigation])
}
