import { useEffect } from 'react'
import { openProduct } from '@/actions/store/recommend'
import { StandIn } from '@/components/screens/StandIn'
import { LoadingPage } from '@/components/waiting/LoadingPage'
import { type RootState, useAppDispatch, useAppSelector } from '@/store/rootStore'
import type { Id } from '@/types/common'
import { NoProduct } from './NoProduct'

/** A link names a product that no list has opened: its page is there as soon as the store shows it. */
export function LinkedProduct({ id }: { id?: Id }) {
  const dispatch = useAppDispatch()
  const product = useAppSelector(state => productInStore(state, id))
  const isLoading = useAppSelector(state => state.product.fetchingProductList || state.kelpaStore.fetchingFloorList)
  useEffect(() => {
    if (product) dispatch(openProduct({ item: product, index: 0, from: 'KELPA_STORE' }))
  }, [product, dispatch])

  if (!product && !isLoading) return <NoProduct />
  return (
    <StandIn>
      <LoadingPage />
    </StandIn>
  )
}

function productInStore({ kelpaStore, product }: RootState, id?: Id) {
  const onFloors = kelpaStore.floorList.data?.flatMap(({ products = [] }) => products.map(({ data }) => data)) ?? []
  return [...onFloors, ...(product.productList.data ?? [])].find(({ sku }) => sku.skuProductId === id)
}
