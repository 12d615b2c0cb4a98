import { AFLogEvent, fIRAnalyticsLogEvent } from '@/core/tracking/analytics'
import type { RootState } from '@/store/rootStore'
import type { AddProductEntry } from '@/types/product'

/** The attribution service gets a list of what was added together, and the id of a product that was added by itself. */
export const reportAddedProducts =
  (added: AddProductEntry | AddProductEntry[]) => (_: unknown, getState: () => RootState) => {
    const { editor, userInfo } = getState()
    const creator = { userId: userInfo.userInfoData.data?.id ?? '', tplId: editor.myTemplateDetail.data?.id ?? '' }
    AFLogEvent('af_add_product', { ...creator, productId: Array.isArray(added) ? added : added.skuId })
    for (const { skuId } of [added].flat()) fIRAnalyticsLogEvent('add_product', { ...creator, productId: `${skuId}` })
  }
