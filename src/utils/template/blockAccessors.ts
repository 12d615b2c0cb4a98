import type { TemplateNode } from '@/types/template'

// Where the blocks of a page stand in its tree. What the accessors return are the nodes themselves:
// whoever changes one changes the tree that was passed in.

type Tree = TemplateNode[] | undefined

interface InfoNodes {
  /** The creator's name. */
  title?: TemplateNode
  /** The top line of module6. */
  topTitle?: TemplateNode
  /** The description; the short one of module7. */
  desc?: TemplateNode
  /** The long description of module7. */
  descLong?: TemplateNode
  avatar?: TemplateNode
  /** The cover picture of module7. */
  headerImage?: TemplateNode
}

type InfoPositions = Record<'title' | 'desc' | 'avatar' | 'socials', number> &
  Partial<Record<'topTitle' | 'descLong' | 'headerImage', number>>

const INFO_POSITIONS: Record<string, InfoPositions> = {
  module3: { title: 2, desc: 3, socials: 4, avatar: 5 },
  module6: { topTitle: 1, title: 2, desc: 3, socials: 4, avatar: 5 },
  module7: { headerImage: 1, avatar: 2, title: 3, desc: 4, socials: 5, descLong: 6 },
}

const PROFILE = 0
const LINKS = 1
const SHOP_NAME = 2

const child = (node: TemplateNode | undefined, position: number | undefined): TemplateNode | undefined =>
  position === undefined ? undefined : node?.props?.children?.[position]

/** The block of a section stands behind the section's settings. */
const block = (tree: Tree, section: number) => child(tree?.[section], 1)

const positionsOf = (style: string | undefined) =>
  Object.hasOwn(INFO_POSITIONS, style ?? '') ? INFO_POSITIONS[style ?? ''] : undefined

export function getInfoData(style: string | undefined, tree: Tree): InfoNodes {
  const profile = block(tree, PROFILE)
  const at = positionsOf(style)
  return {
    title: child(profile, at?.title),
    topTitle: child(profile, at?.topTitle),
    desc: child(profile, at?.desc),
    descLong: child(profile, at?.descLong),
    avatar: child(profile, at?.avatar),
    headerImage: child(profile, at?.headerImage),
  }
}

export const getBackgroundImageData = (style: string | undefined, tree: Tree) => ({
  backgroundImage: positionsOf(style) && child(block(tree, PROFILE), 0),
})

export const getSoicalData = (style: string | undefined, tree: Tree) => ({
  iconGroup: child(block(tree, PROFILE), positionsOf(style)?.socials),
})

export const getLinkData = (style: string | undefined, tree: Tree) => ({
  linkGroup: positionsOf(style) && child(block(tree, LINKS), 1),
})

/** The shop name stands at the same place in every style. */
export const getShopBannerData = (_style: string | undefined, tree: Tree) => ({
  shopBannerData: child(block(tree, SHOP_NAME), 1),
})

/** Whether the page shows its links. */
export const getLinkSwitch = (style: string | undefined, tree: Tree) =>
  positionsOf(style) && (block(tree, LINKS)?.visible ?? false)

/** Shows or hides the page's links, with their settings. */
export function setLinkSwitch(tree: Tree, isOn: boolean) {
  for (const node of tree?.[LINKS]?.props?.children ?? []) node.visible = isOn
}
