/*
 * Builds the changes that restyle a page: functions that take a tree and the page's style and
 * write into that tree. Small setters cover texts, links, background and cover, and `applyTheme`
 * runs several of them in a row. `themeOf` reads a page's look in the shape of a theme, while
 * `restoreLook` copies the full look back from an earlier tree. Because the nodes are written in
 * place, a tree that must stay as it is has to go through `produce` first.
 */
import type { PageChange } from '@/actions/bio/editor'
import type { TemplateNode, TemplateStyle } from '@/types/template'
import {
  getBackgroundImageData,
  getInfoData,
  getLinkData,
  getShopBannerData,
  getSoicalData,
} from '@/utils/template/blockAccessors'

// What the creator can restyle of a page, as changes of its tree. Styles are kept as web values.

interface TextLook {
  fontFamily?: string
  color?: string
}

interface LinkLook {
  buttonStyle?: { borderRadius?: string; borderWidth?: string; backgroundColor?: string; borderColor?: string }
  titleStyle?: TextLook
}

/**
 * Merges one level deep and replaces the `style` object instead of writing into it. Keys that
 * `look` doesn't name stay, but a key given as undefined overwrites the old value. A block that
 * the page lacks is skipped.
 */
const restyle = (node: TemplateNode | undefined, look: object) => {
  if (node) node.style = { ...node.style, ...look }
}

/**
 * Missing blocks stay in the list as undefined, so its length and order are fixed. `restoreLook`
 * pairs nodes by place and relies on that.
 */
const headings = (style: TemplateStyle, tree: TemplateNode[]) => {
  const { title, topTitle } = getInfoData(style, tree)
  return [title, topTitle, getShopBannerData(style, tree).shopBannerData]
}
const bodyTexts = (style: TemplateStyle, tree: TemplateNode[]) => {
  const { desc, descLong } = getInfoData(style, tree)
  return [desc, descLong]
}

/** Of the name and of what is set like it. */
export const styleHeadings =
  (look: TextLook): PageChange =>
  (tree, style) => {
    for (const node of headings(style, tree)) restyle(node, look)
  }

export const styleBody =
  (look: TextLook): PageChange =>
  (tree, style) => {
    for (const node of bodyTexts(style, tree)) restyle(node, look)
  }

/**
 * Merges both inner styles separately, so a call with a title colour alone keeps the button's
 * radius, border and ground. A plain spread of the argument would replace `buttonStyle` whole.
 */
export const styleLinks =
  ({ buttonStyle, titleStyle }: LinkLook): PageChange =>
  (tree, style) => {
    const { linkGroup } = getLinkData(style, tree)
    // Without a link group there is nowhere to keep the look, and the change does nothing.
    if (!linkGroup) return
    const old: LinkLook = linkGroup.props.linkGroupStyle ?? {}
    linkGroup.props.linkGroupStyle = {
      ...old,
      buttonStyle: { ...old.buttonStyle, ...buttonStyle },
      titleStyle: { ...old.titleStyle, ...titleStyle },
    }
  }

/** The colour that lies over the page's picture, or without one is its ground. Both then fill the whole page. */
export const tintPage =
  (look: { backgroundColor?: string; opacity?: number }): PageChange =>
  (tree, style) =>
    restyle(getBackgroundImageData(style, tree).backgroundImage, { ...look, useFullSceenMode: true })

/** An empty address takes the picture away. */
export const setBackground =
  (src: string): PageChange =>
  (tree, style) => {
    const { backgroundImage } = getBackgroundImageData(style, tree)
    if (backgroundImage) backgroundImage.props.src = src
    // The empty look keeps colour and opacity and just turns on the full-screen mode.
    tintPage({})(tree, style)
  }

export const setCover =
  (src: string): PageChange =>
  (tree, style) => {
    const { headerImage } = getInfoData(style, tree)
    if (headerImage) headerImage.props.src = src
  }

const accounts = (style: TemplateStyle, tree: TemplateNode[]): TemplateNode[] =>
  getSoicalData(style, tree).iconGroup?.props.children ?? []

/**
 * The same shape feeds `applyTheme` and the small picture, and `themeOf` fills it from a page.
 */
export interface Theme {
  headingFont: string
  ink: string
  ground: string
  /** Of the ground over the page's picture. */
  opacity?: number
  button: NonNullable<LinkLook['buttonStyle']>
}

/** What a page has now, as far as a theme would change it. */
export function themeOf(style: TemplateStyle, tree: TemplateNode[]): Theme {
  const { title } = getInfoData(style, tree)
  const ground = getBackgroundImageData(style, tree).backgroundImage?.style
  return {
    headingFont: title?.style?.fontFamily ?? '',
    ink: title?.style?.color ?? '',
    ground: ground?.backgroundColor ?? '',
    opacity: ground?.opacity,
    button: getLinkData(style, tree).linkGroup?.props.linkGroupStyle?.buttonStyle ?? {},
  }
}

/**
 * Overwrites fonts, ink and tint, but merges the button. After Gray, Laurel sets the border width
 * to '0px' and leaves Gray's border colour in the tree, as it names none itself.
 */
export const applyTheme =
  ({ headingFont, ink, ground, opacity = 0.5, button }: Theme): PageChange =>
  (tree, style) => {
    styleHeadings({ fontFamily: headingFont, color: ink })(tree, style)
    styleBody({ fontFamily: 'Helvetica Neue', color: ink })(tree, style)
    tintPage({ backgroundColor: ground, opacity })(tree, style)
    styleLinks({ buttonStyle: button })(tree, style)
    const { title } = getInfoData(style, tree)
    if (title) title.props.shopLine = `0.5px solid ${ink}`
    for (const { props } of accounts(style, tree)) {
      // An account without an address keeps its icon colour.
      if (props.url) Object.assign(props, { iconColorStyle: 'Custom', iconColor: ink })
    }
  }

/** Brings back the look that the page had as the tree `old`; pictures, texts, links and accounts stay. */
export const restoreLook =
  (old: TemplateNode[]): PageChange =>
  (tree, style) => {
    // Six places, in the same order for both trees, so a place means the same block in each.
    // Dropping missing blocks here would shift the later ones onto wrong styles.
    const styled = (of: TemplateNode[]) => [
      ...headings(style, of),
      ...bodyTexts(style, of),
      getBackgroundImageData(style, of).backgroundImage,
    ]
    const before = styled(old)
    styled(tree).forEach((node, place) => {
      // A block that had no style, or wasn't there in `old`, loses the one it has now. The object
      // is shared with `old`, which holds as long as styles are replaced and not written into.
      if (node) node.style = before[place]?.style
    })

    const [title, oldTitle] = [tree, old].map(of => getInfoData(style, of).title)
    if (title) title.props.shopLine = oldTitle?.props.shopLine
    const [links, oldLinks] = [tree, old].map(of => getLinkData(style, of).linkGroup)
    if (links) links.props.linkGroupStyle = oldLinks?.props.linkGroupStyle

    const oldAccounts = accounts(style, old)
    for (const { _vid, props } of accounts(style, tree)) {
      // Matched by `_vid`, so accounts may have been added or moved since. One unknown to `old`
      // falls back to its own props and keeps its colours; a known one without colours gets
      // undefined, which clears the theme's.
      const { iconColorStyle, iconColor } = oldAccounts.find(account => account._vid === _vid)?.props ?? props
      Object.assign(props, { iconColorStyle, iconColor })
    }
  }
