import { BackButton } from '@/components/header/BackButton'
import { useAppSelector } from '@/store/rootStore'

/** A search's origin, as its events name it. */
const SEARCH_ORIGINS: Record<string, string | undefined> = {
  HOME: 'homepage_visualsearch_list',
  POST: 'addpost_visualsearch_list',
  PRODUCT: 'addproduct_visualsearch_list',
}

export function VisualSearchBack() {
  const origin = useAppSelector(state => SEARCH_ORIGINS[state.camera.visualSearchFrom])
  return (
    <BackButton
      eventName={origin ? `${origin}_back_click` : ''}
      spmCurr={origin ? `vavorudi.${origin}.back_click` : ''}
    />
  )
}
