import type { ComponentProps } from 'react'
import type { SearchEmpty } from '@/components/products/SearchEmpty'
import type { SEARCH_POSITION } from '@/store/editorPosition'
import type { BubbleKey } from '@/utils/guideBubbles'
import type { PickListName } from '@/utils/pickPops'

interface PickList {
  /** Says why it is empty. */
  empty: ComponentProps<typeof SearchEmpty>['emtyAddredss']
  /** Explains how to go on. */
  bubble: Record<keyof typeof SEARCH_POSITION, BubbleKey | ''>
}

export const PICK_LISTS: Record<PickListName, PickList> = {
  ProductList: {
    empty: 'Search',
    bubble: { ADD_PRODUCT_TO_POST: 'ADDPOST_SEARCH', ADD_PRODUCT_TO_MASONRY: 'ADDPRODUCT_SEARCH' },
  },
  BioSearchRecs: {
    empty: 'AI',
    bubble: { ADD_PRODUCT_TO_POST: 'ADDPOST_RECOMMENDATION_LIST', ADD_PRODUCT_TO_MASONRY: '' },
  },
  BioSearchMySaved: {
    empty: 'Saved',
    bubble: { ADD_PRODUCT_TO_POST: 'ADDPOST_MYSAVE_LIST', ADD_PRODUCT_TO_MASONRY: 'ADDPRODUCT_MYSAVE_LIST' },
  },
  VisualSearchListForBio: {
    empty: 'VisualSearch',
    bubble: { ADD_PRODUCT_TO_POST: 'ADDPOST_VISUAL_SEARCH', ADD_PRODUCT_TO_MASONRY: 'ADDPRODUCT_VISUAL_SEARCH' },
  },
  BioConvertProductList: {
    empty: 'Convert',
    bubble: { ADD_PRODUCT_TO_POST: 'ADDPOST_RETAILERS_LIST', ADD_PRODUCT_TO_MASONRY: 'ADDPRODUCT_RETAILERS_LIST' },
  },
}
