import type { TemplateNode } from '@/types/template'
import { getLinkData, getSoicalData } from './blockAccessors'

/** The service takes no more for one page. */
export const MOST_LINKS = 12
export const MOST_ACCOUNTS = 8

const groupsOf = (style: string, tree: TemplateNode[]) => [
  { name: 'links', most: MOST_LINKS, group: getLinkData(style, tree).linkGroup },
  { name: 'accounts', most: MOST_ACCOUNTS, group: getSoicalData(style, tree).iconGroup },
]

/** What a page has too many of, where others were added elsewhere meanwhile. */
export const excessOf = (style: string, tree: TemplateNode[]) =>
  groupsOf(style, tree).find(({ most, group }) => (group?.props.children?.length ?? 0) > most)

/** Leaves out of a page what there is no room for: the newest of those that the service doesn't have yet. */
export function leaveOutExcess(style: string, tree: TemplateNode[], stored: TemplateNode[]) {
  const itemsOf = (group?: TemplateNode): TemplateNode[] => group?.props.children ?? []
  const known = groupsOf(style, stored).flatMap(({ group }) => itemsOf(group).map(({ _vid }) => _vid))
  for (const { most, group } of groupsOf(style, tree)) {
    const items = itemsOf(group)
    for (let place = items.length - 1; place >= 0 && items.length > most; place--) {
      if (!known.includes(items[place]?._vid)) items.splice(place, 1)
    }
  }
}
