import type { TemplateNode, TemplateStyle } from '@/types/template'
import { Collections } from './Collections'
import { Footer } from './Footer'
import { Links } from './Links'
import { Profile } from './Profile'
import { ShopBanner } from './ShopBanner'
import { Socials } from './Socials'

// The parts of a page in its style. A style that this version doesn't know has no parts of its own.

type Tree = TemplateNode[] | undefined
type Style = string | undefined

const isKnown = (style: Style): style is TemplateStyle => ['module3', 'module6', 'module7'].includes(style ?? '')

export const renderInfo = (style: Style, tree: Tree, withoutAction = false) =>
  isKnown(style) ? <Profile moduleName={style} element={tree} withoutAction={withoutAction} /> : null

export const renderSocialGroup = (style: Style, tree: Tree, withoutAction = false) =>
  isKnown(style) ? <Socials moduleName={style} element={tree} withoutAction={withoutAction} /> : null

export const renderLink = (style: Style, tree: Tree, withoutAction = false) =>
  isKnown(style) ? <Links moduleName={style} element={tree} withoutAction={withoutAction} /> : null

export const renderShopBanner = (style: Style, tree: Tree, fromScroll = false, withoutAction = false) =>
  isKnown(style) ? (
    <ShopBanner moduleName={style} element={tree} fromScroll={fromScroll} withoutAction={withoutAction} />
  ) : null

export const renderFooter = (style: Style, tree: Tree) => <Footer moduleName={style} element={tree} />

/** Takes its flags the other way round than the shop's name. */
export const renderCollections = (
  style: Style,
  tree: Tree,
  withoutAction = false,
  fromScroll = false,
  clickToTop?: () => void,
) => (
  <Collections
    moduleName={style}
    element={tree}
    withoutAction={withoutAction}
    fromScroll={fromScroll}
    clickToTop={clickToTop}
  />
)
