import type { GUIDE_POPS } from './guidePops'

/** The screens on which products are picked for a post or for the page's shop. */
export type PickListName =
  'ProductList' | 'BioSearchRecs' | 'BioSearchMySaved' | 'VisualSearchListForBio' | 'BioConvertProductList'

/** Those lists, and the retailers whose shops lead to one of them. */
export type ExplainedList = PickListName | 'Retailers'

type Pops = Record<'ADD_PRODUCT_TO_POST' | 'ADD_PRODUCT_TO_MASONRY', keyof typeof GUIDE_POPS>

/** Each is explained once, to accounts from before the help bubbles. */
export const PICK_POPS: Record<ExplainedList, Pops> = {
  ProductList: { ADD_PRODUCT_TO_POST: 'postBioSearch', ADD_PRODUCT_TO_MASONRY: 'productBioSearch' },
  BioSearchRecs: { ADD_PRODUCT_TO_POST: 'postBioRecommend', ADD_PRODUCT_TO_MASONRY: 'postBioRecommend' },
  BioSearchMySaved: { ADD_PRODUCT_TO_POST: 'postBioSaved', ADD_PRODUCT_TO_MASONRY: 'productBioSaved' },
  VisualSearchListForBio: { ADD_PRODUCT_TO_POST: 'postVisualSearch', ADD_PRODUCT_TO_MASONRY: 'productVisualSearch' },
  Retailers: { ADD_PRODUCT_TO_POST: 'postRetailers', ADD_PRODUCT_TO_MASONRY: 'productRetailers' },
  BioConvertProductList: { ADD_PRODUCT_TO_POST: 'postRetailersLink', ADD_PRODUCT_TO_MASONRY: 'productRetailersLink' },
}
