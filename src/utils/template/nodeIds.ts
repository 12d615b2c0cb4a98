import type { TemplateNode } from '@/types/template'

const CHARACTERS = '1234567890abcdef'

/** 10 random characters. */
export const generateNanoid = () =>
  Array.from({ length: 10 }, () => CHARACTERS.charAt(Math.floor(Math.random() * CHARACTERS.length))).join('')

export const newVid = () => `vid_${generateNanoid()}`

/** A new node of a page's tree. */
export function createComponent({
  moduleName,
  props,
  style = {},
  vid = newVid(),
  module = null,
}: Pick<TemplateNode, 'moduleName' | 'props' | 'style' | 'vid' | 'module'>): TemplateNode {
  return { _vid: vid, vid, moduleName, focus: false, visible: true, style, props, module }
}

/** Gives every node of a tree a fresh id. */
export function makeVid<Tree>(tree: Tree): Tree {
  return forEachNode(tree, node => {
    node._vid = node.vid = newVid()
  })
}

/** Makes the stored ids of a tree its keys on the device. */
export function changeUnderlineVid<Tree>(tree: Tree): Tree {
  return forEachNode(tree, node => {
    node._vid = node.vid
  })
}

/** Changes every node of a tree in place; what is no list is left alone. */
export function forEachNode<Tree>(tree: Tree, change: (node: TemplateNode) => void): Tree {
  if (Array.isArray(tree)) {
    for (const node of tree as TemplateNode[]) {
      change(node)
      forEachNode(node.props?.children, change)
    }
  }
  return tree
}
