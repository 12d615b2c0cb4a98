import type { SocialAccount, TemplateData, TemplateLink, TemplateNode, TemplateTime } from '@/types/template'
import { getInfoData, getLinkData, getShopBannerData, getSoicalData } from './blockAccessors'
import { createComponent, newVid } from './nodeIds'

// A page's socials, links and texts stand in its tree, where they are drawn and edited, and in a flat record beside
// the tree. Links are stored only in that record. Fields that this version doesn't know pass through both ways.

/**
 * Builds the flat record of a tree and makes the tree ready to be sent: pass a copy, it loses its links.
 * The record lacks what the tree has no place for.
 */
export function getTemplateData(tree: TemplateNode[], style: string): Partial<TemplateData> {
  const { iconGroup } = getSoicalData(style, tree)
  const { linkGroup } = getLinkData(style, tree)
  return {
    ...(iconGroup && { socials: makeSocialGroupData(iconGroup) }),
    ...(linkGroup && { links: makeLinkGroupData(linkGroup) }),
    ...getModuleInfoData(tree, style),
  }
}

/** Writes the socials, links and texts of a flat record into a tree. */
export function combineTemplateAndData(tree: TemplateNode[], data: Partial<TemplateData> | undefined, style: string) {
  if (!data) return
  combineSocialGroupData(tree, data.socials ?? [], style)
  combineLinkGroupData(tree, data.links ?? [], style)
  setModuleInfoData(tree, data, style)
}

function makeSocialGroupData(iconGroup: TemplateNode): SocialAccount[] {
  const nodes: TemplateNode[] = iconGroup.props?.children ?? []
  return nodes.map(node => {
    node._vid = node.vid = newVid()
    const { url, icon, iconColorStyle, ...others } = node.props ?? {}
    return {
      ...(others as SocialAccount),
      value: url ?? '',
      icon: icon && icon !== 'Others' ? icon : 'Social',
      iconColorStyle: iconColorStyle === 'Custom' ? 'Custom' : 'Default',
    }
  })
}

function combineSocialGroupData(tree: TemplateNode[], socials: SocialAccount[], style: string) {
  const { iconGroup } = getSoicalData(style, tree)
  if (!iconGroup) return
  const oldNodes: TemplateNode[] = iconGroup.props?.children ?? []

  const children = socials.map((social, index) => {
    // Kept in a node, the id and the type would be handed on to the account that is added next.
    const { value, uniqueId: _id, '@type': _type, ...others } = social
    const icon = social.icon === 'Social' ? 'Others' : social.icon
    const oldProps = oldNodes.length === socials.length ? oldNodes[index]?.props : undefined
    const { iconColor, iconColorStyle } =
      oldNodes.length === 0 ? BLACK_ICON : oldProps && oldProps.icon === icon ? oldProps : social
    return createComponent({
      moduleName: 'SocialItem',
      props: { ...others, url: value, icon, iconColor, iconColorStyle },
    })
  })
  iconGroup.props = { ...iconGroup.props, children }
}

const BLACK_ICON = { iconColor: '#000000', iconColorStyle: 'Custom' }

function makeLinkGroupData(linkGroup: TemplateNode): TemplateLink[] {
  const nodes: TemplateNode[] = linkGroup.props?.children ?? []
  linkGroup.props = { ...linkGroup.props, children: [] }

  return nodes.map(({ props = {} }) => ({
    ...(props as TemplateLink),
    icon: props.icon || 'UnknownIcon',
    iconType: props.icon ? 'SocialIcon' : 'NoIcon',
    iconColorStyle: props.iconColor ? 'Custom' : 'Default',
    type: props.fileUrl ? 'File' : 'Url',
    enableLeapUrl: Boolean(props.enableLeapUrl),
    enablePassword: Boolean(props.enablePassword),
    leapUrl: props.leapUrl ?? '',
    timeZones: props.timeZones ?? '',
    leapStartTime: sentTime(props.leapStartTime),
    leapEndTime: sentTime(props.leapEndTime),
    scheduleStartTime: sentTime(props.scheduleStartTime),
    scheduleEndTime: sentTime(props.scheduleEndTime),
  }))
}

/** Times travel as texts; only an unset one is the number 0. */
const sentTime = (time: string | number | null | undefined): TemplateTime => (time ? String(time) : 0)

function combineLinkGroupData(tree: TemplateNode[], links: TemplateLink[], style: string) {
  const { linkGroup } = getLinkData(style, tree)
  if (!linkGroup) return

  const children = links.map(link => {
    // What is taken out here is worked out anew at every save.
    const { iconType: _iconType, iconColorStyle: _style, type: _type, '@type': _messageType, ...props } = link
    return createComponent({
      moduleName: 'LinkItem',
      props: {
        ...props,
        icon: link.icon === 'UnknownIcon' ? null : link.icon,
        leapStartTime: link.leapStartTime ?? 0,
        leapEndTime: link.leapEndTime ?? 0,
      },
    })
  })
  linkGroup.props = { ...linkGroup.props, children }
}

type TextNodes = Partial<Record<'name' | 'label' | 'introduction' | 'shopTitle' | 'marquee', TemplateNode>>

/** The nodes whose `title` holds the texts of the flat record. */
function textNodes(tree: TemplateNode[], style: string): TextNodes {
  const { title, topTitle, desc, descLong } = getInfoData(style, tree)
  const { shopBannerData } = getShopBannerData(style, tree)
  return style === 'module7'
    ? { name: title, label: desc, introduction: descLong, shopTitle: shopBannerData }
    : { name: title, introduction: desc, marquee: topTitle, shopTitle: shopBannerData }
}

function getModuleInfoData(tree: TemplateNode[], style: string): Partial<Record<keyof TextNodes, string>> {
  const nodes = Object.entries(textNodes(tree, style.toLowerCase()))
  return Object.fromEntries(nodes.flatMap(([field, node]) => (node ? [[field, node.props?.title]] : [])))
}

function setModuleInfoData(tree: TemplateNode[], data: Partial<TemplateData>, style: string) {
  for (const [field, node] of Object.entries(textNodes(tree, style))) {
    if (node) node.props = { ...node.props, title: data[field as keyof TextNodes] }
  }
}
