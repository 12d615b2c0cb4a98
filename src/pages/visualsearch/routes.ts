import { Placeholder } from '@/components/screens/Placeholder'
import { type RouteEntry, WITHOUT_HEADER } from '@/components/screens/RouteEntry'

export const visualSearchRoutes: RouteEntry[] = [
  { name: 'Cover', component: Placeholder },
  { name: 'Camera', component: Placeholder, options: WITHOUT_HEADER },
  { name: 'CroppingImgs', component: Placeholder, options: WITHOUT_HEADER },
  { name: 'VisualSearchListForBio', component: Placeholder },
  { name: 'VisualSearchListForKelpaStore', component: Placeholder },
]
