import { SearchEmpty } from '@/components/products/SearchEmpty'
import { StandIn } from '@/components/screens/StandIn'

/** Stands in the place of a product that a link didn't name. */
export const NoProduct = () => (
  <StandIn>
    <SearchEmpty emtyAddredss="Products" />
  </StandIn>
)
