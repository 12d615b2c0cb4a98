import { loadBrands } from '@/actions/product/filterOptions'
import { pt } from '@/core/look/pt'
import { toggleBrand } from '@/store/filterIndex'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import type { Brand } from '@/types/product'
import { LetterPane } from './LetterPane'
import { LoadedPane } from './LoadedPane'
import { OptionRow } from './OptionRow'

export function BrandPane() {
  const { BrandsList, fetchingBrandsList, BrandsListError } = useAppSelector(state => state.brands)
  return (
    <LoadedPane
      isEmpty={!BrandsList.length}
      isLoading={fetchingBrandsList}
      hasFailed={BrandsListError}
      load={loadBrands}
    >
      <LetterPane what="brands" entries={BrandsList} rowHeight={pt(84)} renderRow={renderBrand} />
    </LoadedPane>
  )
}

const renderBrand = (brand: Brand) => <BrandRow {...brand} />

function BrandRow({ brandName }: Brand) {
  const dispatch = useAppDispatch()
  const isChosen = useAppSelector(state => state.filterIndex.searchIndexParams.brands.includes(brandName))
  return <OptionRow title={brandName} checked={isChosen} onPress={() => dispatch(toggleBrand(brandName))} />
}
