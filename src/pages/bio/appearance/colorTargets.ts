/*
 * Maps each colour that can be picked to a pair of functions: one finds its present value in a
 * page's tree, the other makes the change that sets it. Callers need just a name from the table,
 * such as the 'headings' that `TextPart` passes on, and no knowledge of which block holds the
 * colour.
 */
import type { PageChange } from '@/actions/bio/editor'
import type { TemplateNode } from '@/types/template'
import { getBackgroundImageData, getInfoData, getLinkData } from '@/utils/template/blockAccessors'
import { styleBody, styleHeadings, styleLinks, tintPage } from './pageStyle'

export interface ColorTarget {
  /**
   * Undefined when the page has no such block or the block has no colour.
   */
  read: (style: string, tree: TemplateNode[]) => string | undefined
  /**
   * Changes nothing by itself; the result has to be run on a tree.
   */
  write: (color: string) => PageChange
}

/**
 * The link colours are kept in the props of the link group, not in a node's `style`.
 */
const linkStyle = (style: string, tree: TemplateNode[]) => getLinkData(style, tree).linkGroup?.props.linkGroupStyle

/** Everything on a page that can have a colour of the creator's own. */
export const COLOR_TARGETS = {
  background: {
    read: (style, tree) => getBackgroundImageData(style, tree).backgroundImage?.style?.backgroundColor,
    // Leaves out `opacity`, so the tint keeps the strength it had.
    write: backgroundColor => tintPage({ backgroundColor }),
  },
  linkButton: {
    read: (style, tree) => linkStyle(style, tree)?.buttonStyle?.backgroundColor,
    write: backgroundColor => styleLinks({ buttonStyle: { backgroundColor } }),
  },
  linkBorder: {
    read: (style, tree) => linkStyle(style, tree)?.buttonStyle?.borderColor,
    write: borderColor => styleLinks({ buttonStyle: { borderColor } }),
  },
  linkText: {
    read: (style, tree) => linkStyle(style, tree)?.titleStyle?.color,
    write: color => styleLinks({ titleStyle: { color } }),
  },
  headings: {
    read: (style, tree) => getInfoData(style, tree).title?.style?.color,
    write: color => styleHeadings({ color }),
  },
  body: {
    read: (style, tree) => getInfoData(style, tree).desc?.style?.color,
    write: color => styleBody({ color }),
  },
} satisfies Record<string, ColorTarget>

/**
 * `satisfies` checks the entries without widening the keys, so this is a union of the six names
 * rather than `string`.
 */
export type ColorTargetName = keyof typeof COLOR_TARGETS
