import { lazyScreen } from '@/components/screens/lazyScreen'
import { Placeholder } from '@/components/screens/Placeholder'
import { type RouteEntry, WITHOUT_HEADER } from '@/components/screens/RouteEntry'

export const bioRouteList: RouteEntry[] = [
  { name: 'BioEdit', component: lazyScreen(() => import('./BioEdit').then(m => m.BioEdit)) },
  { name: 'BioFilter', component: Placeholder },
  { name: 'BioPreview', component: Placeholder },
  { name: 'BioSheet', component: Placeholder },
  { name: 'PostUpload', component: Placeholder, options: WITHOUT_HEADER },
  { name: 'PostUpdateStyle2', component: Placeholder, options: WITHOUT_HEADER },
  { name: 'BioSearch', component: Placeholder },
  { name: 'BioSearchRecs', component: Placeholder },
  { name: 'BioConvertProductList', component: Placeholder },
  { name: 'BioSearchMySaved', component: Placeholder },
  { name: 'ProductEdit', component: Placeholder },
  { name: 'ProductList', component: Placeholder },
  { name: 'BioCollections', component: Placeholder },
  { name: 'CreateCollections', component: Placeholder },
  { name: 'EditCollections', component: Placeholder },
  { name: 'AddPostToCollection', component: Placeholder },
  { name: 'CollectPicture', component: Placeholder },
  { name: 'Retailers', component: Placeholder },
  { name: 'FloorRetailers', component: Placeholder },
  { name: 'ImageCropper', component: Placeholder },
]
