import { memo } from 'react'
import { View } from 'react-native'
import { useTypefaces } from '@/platform/typefaces/useTypefaces'
import { useAppSelector } from '@/store/rootStore'
import type { BlockProps } from './blockProps'
import { renderCollections, renderInfo, renderLink, renderShopBanner } from './renderBlocks'

interface PageHeadProps extends BlockProps {
  /** Called before a collection is shown. */
  clickToTop?: () => void
}

/** All of a page that stands above its shop, as the editor and the preview show it. A change in the shop leaves it be. */
export const PageHead = memo(function PageHead({ moduleName, element, clickToTop }: PageHeadProps) {
  const hasShop = useAppSelector(state => !!state.post.postList.data?.length)
  if (!useTypefaces()) return null

  return (
    <View>
      {renderInfo(moduleName, element)}
      {renderLink(moduleName, element)}
      {renderShopBanner(moduleName, element)}
      {hasShop && renderCollections(moduleName, element, false, clickToTop)}
    </View>
  )
})
