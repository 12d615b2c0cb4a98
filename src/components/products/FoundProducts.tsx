import type { ComponentProps } from 'react'
import { LoadingPage } from '@/components/waiting/LoadingPage'
import { FilterAndSortByBar } from './FilterAndSortByBar'
import { ProductGrid } from './ProductGrid'
import { SearchEmpty } from './SearchEmpty'

interface FoundProductsProps extends ComponentProps<typeof ProductGrid> {
  list: ComponentProps<typeof FilterAndSortByBar>['list']
  /** Other filters or another order have been chosen. */
  isChanging: boolean
  emtyAddredss: ComponentProps<typeof SearchEmpty>['emtyAddredss']
}

/** Products of the store below their filters, which stay when nothing passes them. */
export function FoundProducts({ list, isChanging, emtyAddredss, ...grid }: FoundProductsProps) {
  return (
    <>
      <FilterAndSortByBar list={list} />
      {isChanging ? (
        <LoadingPage />
      ) : grid.data.length ? (
        <ProductGrid {...grid} />
      ) : (
        <SearchEmpty emtyAddredss={emtyAddredss} />
      )}
    </>
  )
}
