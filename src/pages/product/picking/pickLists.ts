import type { ComponentProps } from 'react'
import type { SearchEmpty } from '@/components/products/SearchEmpty'
import type { BubbleKey } from '@/utils/guideBubbles'

/** The screens on which products are picked for a post or for the page's shop. */
export type PickListName =
  'ProductList' | 'BioSearchRecs' | 'BioSearchMySaved' | 'VisualSearchListForBio' | 'BioConvertProductList'

interface Guidance {
  /** Explains the list to accounts from before the help bubbles. */
  pop: string
  bubble: BubbleKey | ''
}

interface PickList {
  /** Says why it is empty. */
  empty: ComponentProps<typeof SearchEmpty>['emtyAddredss']
  forPost: Guidance
  forShop: Guidance
}

export const PICK_LISTS: Record<PickListName, PickList> = {
  ProductList: {
    empty: 'Search',
    forPost: { pop: 'postBioSearch', bubble: 'ADDPOST_SEARCH' },
    forShop: { pop: 'productBioSearch', bubble: 'ADDPRODUCT_SEARCH' },
  },
  BioSearchRecs: {
    empty: 'AI',
    forPost: { pop: 'postBioRecommend', bubble: 'ADDPOST_RECOMMENDATION_LIST' },
    forShop: { pop: 'postBioRecommend', bubble: '' },
  },
  BioSearchMySaved: {
    empty: 'Saved',
    forPost: { pop: 'postBioSaved', bubble: 'ADDPOST_MYSAVE_LIST' },
    forShop: { pop: 'productBioSaved', bubble: 'ADDPRODUCT_MYSAVE_LIST' },
  },
  VisualSearchListForBio: {
    empty: 'VisualSearch',
    forPost: { pop: 'postVisualSearch', bubble: 'ADDPOST_VISUAL_SEARCH' },
    forShop: { pop: 'productVisualSearch', bubble: 'ADDPRODUCT_VISUAL_SEARCH' },
  },
  BioConvertProductList: {
    empty: 'Convert',
    forPost: { pop: 'postRetailersLink', bubble: 'ADDPOST_RETAILERS_LIST' },
    forShop: { pop: 'productRetailersLink', bubble: 'ADDPRODUCT_RETAILERS_LIST' },
  },
}
