import type { TemplateNode } from '@/types/template'
import { isRecord } from '@/utils/read'

// A page can be changed here and elsewhere. What each side changed since `base` goes into one tree; where both changed
// the same, `mine` holds. Whatever `mine` needn't give up stays the same object, so that it isn't drawn again. `theirs`
// has just been loaded, with new ids for its links and accounts: it takes those of `mine`.

type Fields = Record<string, unknown>

export const mergeTrees = (base: TemplateNode[], mine: TemplateNode[], theirs: TemplateNode[]) =>
  merge(base, mine, theirs) as TemplateNode[]

function merge(base: unknown, mine: unknown, theirs: unknown): unknown {
  if (isRecord(mine) && isRecord(theirs)) return mergeFields(isRecord(base) ? base : {}, mine, theirs)
  if (Array.isArray(mine) && Array.isArray(theirs)) {
    const old: unknown[] = Array.isArray(base) ? base : []
    if ([...mine, ...theirs].some(isItem)) return mergeItems(old as TemplateNode[], mine, theirs)
    if (mine.length === theirs.length) {
      return unlessSame(
        mine,
        mine.map((value, place) => merge(old[place], value, theirs[place])),
      )
    }
  }
  return choose(base, mine, theirs)
}

/** What only one side changed is as that side has it; what one side removed and the other changed stays. */
function choose<Value>(base: Value, mine: Value, theirs: Value) {
  if (isSame(theirs, base)) return mine
  return isSame(mine, base) ? theirs : (mine ?? theirs)
}

function mergeFields(base: Fields, mine: Fields, theirs: Fields) {
  const names = [...new Set([...Object.keys(mine), ...Object.keys(theirs)])]
  const merged = names.map(name => [name, merge(base[name], mine[name], theirs[name])] as const)
  if (merged.every(([name, value]) => value === mine[name])) return mine
  return Object.fromEntries(merged.filter(([, value]) => value !== undefined))
}

const unlessSame = (mine: unknown[], merged: unknown[]) =>
  merged.length === mine.length && merged.every((value, place) => value === mine[place]) ? mine : merged

/** Links and social accounts come, go and move. The fields of one belong together, such as a time and its zone. */
const isItem = (value: unknown): value is TemplateNode =>
  isRecord(value) && ['LinkItem', 'SocialItem'].includes(`${value.moduleName}`)

function mergeItems(base: TemplateNode[], mine: TemplateNode[], theirs: TemplateNode[]) {
  const known = base.map(item => [item])
  const [myKeys, theirKeys] = [keysOf(mine, known), keysOf(theirs, known)]
  const isSorted = (keys: number[]) =>
    keys.filter(key => key < base.length).every((key, place, old) => place === 0 || key > (old[place - 1] ?? 0))
  const keys = isSorted(myKeys) && !isSorted(theirKeys) ? [...theirKeys, ...myKeys] : [...myKeys, ...theirKeys]

  // A form or a drag may rely on the id that an item has here.
  for (const [place, item] of theirs.entries()) {
    const { _vid, vid } = mine[myKeys.indexOf(theirKeys[place] ?? -1)] ?? item
    Object.assign(item, { _vid, vid })
  }
  const merged = [...new Set(keys)].map(key => {
    const [own, other] = [mine[myKeys.indexOf(key)], theirs[theirKeys.indexOf(key)]]
    const isNumbered = own && other && own.props.uniqueId !== other.props.uniqueId && isSame(own, other)
    return isNumbered ? other : choose(base[key], own, other)
  })
  return unlessSame(
    mine,
    merged.filter(item => item !== undefined),
  )
}

/** Which of the known items each one of a list is, found by the surest sign first. New ones are known from then on. */
function keysOf(list: TemplateNode[], known: TemplateNode[][]) {
  const keys = new Map<TemplateNode, number>()
  for (const fits of [hasSameId, isSame, hasSameName]) {
    for (const item of list.filter(each => !keys.has(each))) {
      const taken = new Set(keys.values())
      const key = known.findIndex((versions, each) => !taken.has(each) && versions.some(one => fits(item, one)))
      if (key >= 0) keys.set(item, key)
    }
  }
  return list.map(item => {
    const key = keys.get(item) ?? known.push([]) - 1
    known[key]?.push(item)
    return key
  })
}

const hasSameId = (one: TemplateNode, other: TemplateNode) =>
  (Boolean(one._vid) && one._vid === other._vid) ||
  (Boolean(one.props.uniqueId) && one.props.uniqueId === other.props.uniqueId)

/** The service gives no ids of its own: a platform stands on a page once, everything else is known by its address. */
const nameOf = ({ moduleName, props }: TemplateNode) =>
  moduleName === 'SocialItem' && props.icon !== 'Others' ? props.icon : props.url

const hasSameName = (one: TemplateNode, other: TemplateNode) => nameOf(one) === nameOf(other)

/** Nodes get new ids in every stored copy. */
const NODE_IDS = ['_vid', 'vid']

/** The service numbers links and accounts, and spells in its own way what is not set. */
const contentOf = ({ props }: TemplateNode) =>
  Object.fromEntries(Object.entries(props).filter(([name, value]) => value && !['@type', 'uniqueId'].includes(name)))

/** Whether two trees, or parts of them, say the same. */
export function isSame(one: unknown, other: unknown): boolean {
  if (one === other) return true
  if (Array.isArray(one) && Array.isArray(other)) {
    return one.length === other.length && one.every((value, place) => isSame(value, other[place]))
  }
  if (!isRecord(one) || !isRecord(other)) return false
  if (isItem(one) && isItem(other)) return isSame(contentOf(one), contentOf(other))
  const names = new Set([...Object.keys(one), ...Object.keys(other)])
  return [...names].every(name => NODE_IDS.includes(name) || isSame(one[name], other[name]))
}
