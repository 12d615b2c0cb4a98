/*
 * Checks the three-way merge of page trees by making a base page and two versions of it, then
 * reading blocks or the order of items out of the result. Small factories make links and accounts,
 * and `changed` edits deep copies, so that object identity can be tested. In the table of links
 * only the version that stands for the loaded page gets new item ids.
 */
import type { TemplateNode } from '@/types/template'
import { getBackgroundImageData, getInfoData, getLinkData, getSoicalData } from './blockAccessors'
import { defaultLayout } from './defaultLayouts'
import { mergeTrees } from './mergeTrees'
import { createComponent, makeVid } from './nodeIds'

const item = (moduleName: string, props: object) => createComponent({ moduleName, props })
const link = (title: string, url = `https://${title}.test`) => item('LinkItem', { title, url })
const social = (icon: string, url: string) => item('SocialItem', { icon, url })

/**
 * Ids are given out before the items go in, so a link passed to two pages carries the same `_vid`
 * in both.
 */
function pageWith(items: TemplateNode[]) {
  const tree = makeVid(defaultLayout('module7'))
  Object.assign(getLinkData('module7', tree).linkGroup?.props ?? {}, { children: items })
  return tree
}

/** Links and socials get new ids whenever a page is loaded. */
const reloaded = (items: TemplateNode[]) => items.map(({ moduleName, props }) => createComponent({ moduleName, props }))

const changed = (tree: TemplateNode[], change: (tree: TemplateNode[]) => void) => {
  const copy = structuredClone(tree)
  change(copy)
  return copy
}

const info = (tree: TemplateNode[]) => getInfoData('module7', tree)

test('what both sides changed is on the page, and untouched blocks stay the same objects', () => {
  const base = pageWith([link('A')])
  const mine = changed(base, tree => {
    Object.assign(info(tree).title?.props ?? {}, { title: 'Mine' })
    Object.assign(info(tree).desc?.props ?? {}, { title: 'Mine' })
  })
  const theirs = changed(base, tree => {
    Object.assign(info(tree).title?.style ?? {}, { color: '#ff0000' })
    Object.assign(info(tree).desc?.props ?? {}, { title: 'Theirs' })
    // 0 is falsy yet must arrive: merged fields are dropped only when undefined.
    Object.assign(getBackgroundImageData('module7', tree).backgroundImage?.style ?? {}, { opacity: 0 })
  })

  const merged = mergeTrees(base, mine, theirs)
  expect(info(merged).title).toMatchObject({ props: { title: 'Mine' }, style: { color: '#ff0000' } })
  expect(info(merged).desc?.props.title).toBe('Mine')
  expect(getBackgroundImageData('module7', merged).backgroundImage?.style?.opacity).toBe(0)
  // These check identity, not equality: `mine` gives its own objects wherever the other side
  // brought nothing new, up to the whole tree when `theirs` equals `base`.
  expect(info(merged).avatar).toBe(info(mine).avatar)
  expect(merged[1]).toBe(mine[1])
  expect(mergeTrees(base, mine, structuredClone(base))).toBe(mine)
})

const [a, b, c] = [link('a'), link('b'), link('c')]
/**
 * Keeps the id and the address, so a changed link is found by id in `mine` and by address once
 * reloaded.
 */
const edited = (old: TemplateNode, props: object) => ({ ...old, props: { ...old.props, ...props } })

// The order of `mine` holds unless only the other side moved something: for [a, b, c] here and [c,
// a, b] there the keys are 0, 1, 2 and 2, 0, 1, so theirs leads.
test.each<[string, TemplateNode[], TemplateNode[], TemplateNode[], string[]]>([
  ['other links changed', [a, b], [edited(a, { title: 'A' }), b], [a, edited(b, { title: 'B' })], ['A', 'B']],
  ['the same link changed', [a], [edited(a, { title: 'mine' })], [edited(a, { title: 'theirs' })], ['mine']],
  ['both added one', [a], [a, b], [a, c], ['a', 'b', 'c']],
  ['one removed, one added', [a, b], [b], [a, b, c], ['b', 'c']],
  ['moved here, changed there', [a, b], [b, a], [a, edited(b, { title: 'B' })], ['B', 'a']],
  ['changed here, moved there', [a, b, c], [a, edited(b, { title: 'B' }), c], [c, a, b], ['c', 'a', 'B']],
  ['removed here, changed there', [a, b], [b], [edited(a, { title: 'A' }), b], ['b', 'A']],
  ['removed on both sides', [a, b], [b], [b], ['b']],
  ['removed here, stored there', [edited(a, { '@type': 'Link', icon: '' })], [], [edited(a, { uniqueId: '1' })], []],
  ['put first here, nothing there', [a], [b, a], [a], ['b', 'a']],
  ['added here, and stored without an answer', [], [edited(a, { title: 'A' })], [a], ['A']],
  ['the same one twice', [a], [a, link('a')], [a], ['a', 'a']],
])('links: %s', (_, base, mine, theirs, titles) => {
  const merged = mergeTrees(pageWith(base), pageWith(mine), pageWith(reloaded(theirs)))
  const links = getLinkData('module7', merged).linkGroup?.props.children as TemplateNode[]
  expect(links.map(({ props }) => props.title)).toEqual(titles)
})

test('accounts are told apart by their platforms, free addresses by themselves', () => {
  const merge = (...versions: TemplateNode[][]) => {
    const [base = [], mine = [], theirs = []] = versions.map(children => {
      const tree = defaultLayout('module3')
      // All three versions get new ids, so TikTok is matched by its platform despite three
      // addresses, and the two 'Others' by address.
      Object.assign(getSoicalData('module3', tree).iconGroup?.props ?? {}, { children: reloaded(children) })
      return tree
    })
    const { iconGroup } = getSoicalData('module3', mergeTrees(base, mine, theirs))
    return iconGroup?.props.children.map(({ props }: TemplateNode) => props.url)
  }
  const [site, journal] = [social('Others', 'site'), social('Others', 'journal')]
  expect(
    merge(
      [social('TikTok', 'old'), site],
      [social('TikTok', 'mine'), site],
      [social('TikTok', 'theirs'), site, journal],
    ),
  ).toEqual(['mine', 'site', 'journal'])
  // Neither side moved an account of `base`, so the order of `mine` leads and 'new' goes last,
  // though it stood first there.
  expect(merge([site], [site, journal], [social('Youtube', 'new'), site])).toEqual(['site', 'journal', 'new'])
})
