import { memo } from 'react'
import { View } from 'react-native'
import { typefaceFiles } from '@/core/look/typefaceFiles'
import { useTypefaces } from '@/platform/typefaces/useTypefaces'
import { useAppSelector } from '@/store/rootStore'
import type { BioTemplate } from '@/types/template'
import { renderCollections, renderInfo, renderLink, renderShopBanner } from './renderBlocks'

interface PageHeadProps {
  page: BioTemplate
  /** Called before a collection is shown. */
  clickToTop?: () => void
}

/** All of a page that stands above its shop, as the editor and the preview show it. A change in the shop leaves it be. */
export const PageHead = memo(function PageHead({ page: { parentId, templateOptions }, clickToTop }: PageHeadProps) {
  const hasShop = useAppSelector(state => !!state.post.postList.data?.length)
  if (!useTypefaces(typefaceFiles)) return null

  return (
    <View>
      {renderInfo(parentId, templateOptions)}
      {renderLink(parentId, templateOptions)}
      {renderShopBanner(parentId, templateOptions)}
      {hasShop && renderCollections(parentId, templateOptions, false, clickToTop)}
    </View>
  )
})
