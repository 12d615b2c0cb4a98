import { useEffect } from 'react'
import { productJump } from '@/actions/product/productJump'
import { openProduct } from '@/actions/store/recommend'
import { reloadStore } from '@/actions/store/reloadStore'
import { StandIn } from '@/components/screens/StandIn'
import { LoadingPage } from '@/components/waiting/LoadingPage'
import { OfflinePage } from '@/components/waiting/OfflinePage'
import { type RootState, useAppSelector, useAppStore } from '@/store/rootStore'
import type { Id } from '@/types/common'
import { NoProduct } from './NoProduct'

/** A link names a product that no list has opened: its page is there as soon as the store shows it. */
export function LinkedProduct({ id }: { id?: Id }) {
  const { dispatch, getState } = useAppStore()
  const product = useAppSelector(state => productInStore(state, id))
  const hasFailed = useAppSelector(state => state.product.productListError)
  const isLoading = useAppSelector(
    ({ product, kelpaStore }) =>
      product.fetchingProductList || kelpaStore.fetchingFloorList || !(product.productListDone || hasFailed),
  )
  useEffect(() => {
    // The feed may stand in a category that lacks it.
    if (!productInStore(getState(), id)) dispatch(productJump())
  }, [dispatch, getState, id])
  useEffect(() => {
    if (product) dispatch(openProduct({ item: product, index: 0, from: 'KELPA_STORE' }))
  }, [product, dispatch])

  if (!product && !isLoading && !hasFailed) return <NoProduct />
  return (
    <StandIn>
      {hasFailed && !isLoading ? <OfflinePage reload={() => dispatch(reloadStore())} /> : <LoadingPage />}
    </StandIn>
  )
}

function productInStore({ kelpaStore, product }: RootState, id?: Id) {
  const onFloors = kelpaStore.floorList.data?.flatMap(({ products = [] }) => products.map(({ data }) => data)) ?? []
  return [...onFloors, ...(product.productList.data ?? [])].find(({ sku }) => sku.skuProductId === id)
}
