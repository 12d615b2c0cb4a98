import { useCallback } from 'react'
import { checkGotItStep } from '@/actions/app/guide'
import { aimProducts } from '@/actions/product/aimProducts'
import { getRetailersLinkSearch, leaveShop } from '@/actions/retailers/retailers'
import { useVisit } from '@/components/screens/useVisit'
import { refreshConvertWebview } from '@/store/convert'
import { useAppDispatch } from '@/store/rootStore'
import { GUIDE_POPS } from '@/utils/guidePops'

/** The creator looks at the shop first. */
const EXPLAINED_AFTER = 3000

const EXPLANATIONS: Record<string, (typeof GUIDE_POPS)['postRetailersDetail'] | undefined> = {
  post: GUIDE_POPS.postRetailersDetail,
  product: GUIDE_POPS.productRetailersDetail,
}

/** Looks for the retailer that a link leads to, and explains a shop to those who add its products to their page. */
export function useShopVisit(from = '', link?: string) {
  const dispatch = useAppDispatch()
  useVisit(
    useCallback(() => {
      dispatch(refreshConvertWebview(false))
      if (link) void dispatch(getRetailersLinkSearch({ link }))
      // Only who came to add products gets a list of them; everybody else a link.
      const endAim = from ? undefined : dispatch(aimProducts('FOR_REATILERS_SHOW'))
      const explanation = EXPLANATIONS[from]
      const timer = explanation && setTimeout(() => void dispatch(checkGotItStep(explanation)), EXPLAINED_AFTER)
      return () => {
        clearTimeout(timer)
        endAim?.()
        dispatch(leaveShop())
      }
    }, [dispatch, from, link]),
  )
}
