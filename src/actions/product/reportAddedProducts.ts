import { AFLogEvent, fIRAnalyticsLogEvent } from '@/core/tracking/analytics'
import type { RootState } from '@/store/rootStore'
import type { AddProductEntry } from '@/types/product'

export const reportAddedProducts = (added: AddProductEntry[]) => (_: unknown, getState: () => RootState) => {
  const { editor, userInfo } = getState()
  const creator = { userId: userInfo.userInfoData.data?.id ?? '', tplId: editor.myTemplateDetail.data?.id ?? '' }
  AFLogEvent('af_add_product', { ...creator, productId: added })
  for (const { skuId } of added) fIRAnalyticsLogEvent('add_product', { ...creator, productId: `${skuId}` })
}
