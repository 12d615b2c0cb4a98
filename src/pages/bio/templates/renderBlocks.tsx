import { memo, type ReactNode } from 'react'
import type { TemplateNode, TemplateStyle } from '@/types/template'
import { getBackgroundImageData, getInfoData } from '@/utils/template/blockAccessors'
import type { BlockProps } from './blockProps'
import { Collections } from './Collections'
import { Footer } from './Footer'
import { Links } from './Links'
import { Profile } from './Profile'
import { ShopBanner } from './ShopBanner'

// The parts of a page in its style. A style that this version doesn't know has no parts of its own.

type Tree = TemplateNode[] | undefined
type Style = string | undefined

/** Draws a part of a page anew only when one of the nodes has changed that it is drawn from. */
const drawnFrom = <Props extends BlockProps>(
  Part: (props: Props) => ReactNode,
  nodes: (style: Style, tree: Tree) => unknown[],
) =>
  memo(Part, ({ element: before, ...old }, { element: now, ...props }) => {
    const names = Object.keys({ ...old, ...props }) as (keyof typeof props)[]
    const oldNodes = nodes(old.moduleName, before)
    return (
      names.every(name => old[name] === props[name]) &&
      nodes(props.moduleName, now).every((node, place) => node === oldNodes[place])
    )
  }) as unknown as (props: Props) => ReactNode

const ground = (style: Style, tree: Tree) => getBackgroundImageData(style, tree).backgroundImage
const PageLinks = drawnFrom(Links, (style, tree) => [tree?.[1], ground(style, tree)?.style?.useFullSceenMode])
const PageShopBanner = drawnFrom(ShopBanner, (style, tree) => [
  tree?.[2],
  getInfoData(style, tree).title,
  ground(style, tree),
])
const PageTabs = drawnFrom(Collections, (style, tree) => [getInfoData(style, tree).desc, ground(style, tree)])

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
