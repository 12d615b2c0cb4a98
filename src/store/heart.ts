import { createAction, original } from '@reduxjs/toolkit'
import type { Id } from '@/types/common'
import type { Product } from '@/types/product'

interface Heart {
  skuProductId: Id
  isCollect: boolean
}

/** Tells every slice that lists products whether the creator has saved one, so that its heart is the same everywhere. */
export const setIsCollect = createAction<Heart>('Product/setIsCollect')

export function markProduct(product: Product, { skuProductId, isCollect }: Heart) {
  if (product.sku.skuProductId === skuProductId) product.isCollect = isCollect
}

/** Marks a product wherever a reducer's list shows it. The other rows are not touched, however long the list is. */
export function markRows<Row>(rows: Row[] | undefined, heart: Heart, productOf: (row: Row) => Product) {
  const held = rows && (original(rows as object) as Row[])
  held?.forEach((row, place) => {
    const isMeant = productOf(row).sku.skuProductId === heart.skuProductId
    if (isMeant) markProduct(productOf(rows?.[place] as Row), heart)
  })
}
