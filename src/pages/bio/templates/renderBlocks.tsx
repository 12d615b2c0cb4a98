import type { TemplateNode, TemplateStyle } from '@/types/template'
import { getBackgroundImageData, getInfoData, getShopBannerData } from '@/utils/template/blockAccessors'
import { Collections } from './Collections'
import { drawnFrom } from './drawnFrom'
import { Footer } from './Footer'
import { Links } from './Links'
import { Profile } from './Profile'
import { hintInk, lineInk } from './pageInk'
import { ShopBanner } from './ShopBanner'
import { stickyColor } from './stickyColor'

// The parts of a page in its style. A style that this version doesn't know has no parts of its own.

type Tree = TemplateNode[] | undefined
type Style = string | undefined

const ground = (style: Style, tree: Tree) => getBackgroundImageData(style, tree).backgroundImage
const PageLinks = drawnFrom(Links, (style, tree) => [tree?.[1], ground(style, tree)?.style?.useFullSceenMode])
const PageShopBanner = drawnFrom(ShopBanner, (style, tree, { fromScroll }) => [
  tree?.[2],
  getInfoData(style, tree).title,
  getShopBannerData(style, tree).shopBannerData?.props?.title || hintInk(style, tree, 'shop'),
  fromScroll && stickyColor(style, tree),
])
const PageTabs = drawnFrom(Collections, (style, tree, { fromScroll }) => [
  getInfoData(style, tree).desc,
  lineInk(style, tree, 'shop'),
  fromScroll && stickyColor(style, tree),
])

const isKnown = (style: Style): style is TemplateStyle => ['module3', 'module6', 'module7'].includes(style ?? '')

export const renderInfo = (style: Style, tree: Tree) =>
  isKnown(style) ? <Profile moduleName={style} element={tree} /> : null

export const renderLink = (style: Style, tree: Tree) =>
  isKnown(style) ? <PageLinks moduleName={style} element={tree} /> : null

export const renderShopBanner = (style: Style, tree: Tree, fromScroll = false) =>
  isKnown(style) ? <PageShopBanner moduleName={style} element={tree} fromScroll={fromScroll} /> : null

export const renderFooter = (style: Style, tree: Tree) => <Footer moduleName={style} element={tree} />

export const renderCollections = (style: Style, tree: Tree, fromScroll = false, clickToTop?: () => void) => (
  <PageTabs moduleName={style} element={tree} fromScroll={fromScroll} clickToTop={clickToTop} />
)
