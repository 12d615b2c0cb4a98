import { useCallback } from 'react'
import { checkGotItStep } from '@/actions/app/guide'
import { getRetailersLinkSearch, leaveShop } from '@/actions/retailers/retailers'
import { serveShop } from '@/actions/retailers/serveShop'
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
      // Only who came to add products gets a list of them.
      const endService = from ? undefined : dispatch(serveShop)
      const explanation = EXPLANATIONS[from]
      const timer = explanation && setTimeout(() => void dispatch(checkGotItStep(explanation)), EXPLAINED_AFTER)
      return () => {
        clearTimeout(timer)
        endService?.()
        dispatch(leaveShop())
      }
    }, [dispatch, from, link]),
  )
}
