import { CActionSheet } from '@/components/overlays/CActionSheet'
import { AddProductSheet } from '@/pages/product/picking/AddProductSheet'
import { SEARCH_POSITION, setCurrentSearchPosition } from '@/store/editorPosition'
import { useAppDispatch } from '@/store/rootStore'
import { ProductListSheet } from './ProductListSheet'

export interface ProductSheetState {
  isOpen: boolean
  /** The products of a post, or the places to look for more. */
  shows: 'products' | 'places'
  /** Whether the products are behind the places, to go back to. */
  hasProducts?: boolean
}

interface ProductSheetProps {
  state: ProductSheetState
  onChange: (state: ProductSheetState) => void
}

/** Where the creator works on the products of a post. */
export function ProductSheet({ state, onChange }: ProductSheetProps) {
  const dispatch = useAppDispatch()
  const close = () => onChange({ ...state, isOpen: false })

  return (
    <CActionSheet
      id="biowaterfall"
      accessibilityLabel="Products of the post"
      showSheet={state.isOpen}
      gestureEnabled={false}
      onClose={close}
      showModeRender={
        state.shows === 'places' ? (
          <AddProductSheet
            select={close}
            onClose={state.hasProducts ? () => onChange({ isOpen: true, shows: 'products' }) : close}
          />
        ) : (
          <ProductListSheet
            closeSheet={close}
            addProductPressed={() => {
              dispatch(setCurrentSearchPosition(SEARCH_POSITION.ADD_PRODUCT_TO_POST))
              onChange({ isOpen: true, shows: 'places', hasProducts: true })
            }}
          />
        )
      }
    />
  )
}
