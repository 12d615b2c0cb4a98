/*
 * Takes pages through load and save and compares what went in with what would be sent. For each
 * style a filled tree and a matching flat record are built; `withWorkingTree` joins them into the
 * tree that is edited, and `saveRequest` derives both from it again, so the two fixtures must
 * agree. Further tests call single steps: combining socials, preparing links, finding blocks,
 * offering templates, and handling ids and default pictures.
 */
import type { BioTemplate, TemplateData, TemplateLink, TemplateNode, TemplateStyle } from '@/types/template'
import {
  getBackgroundImageData,
  getInfoData,
  getLinkData,
  getLinkSwitch,
  getShopBannerData,
  getSoicalData,
} from './blockAccessors'
import { defaultLayout } from './defaultLayouts'
import { DEFAULT_AVATARS, hostDefaultPictures, isDefaultAvatar } from './defaultPictures'
import { changeUnderlineVid, createComponent, forEachNode, makeVid } from './nodeIds'
import { saveRequest, withWorkingTree } from './savedTemplate'
import { combineTemplateAndData, getTemplateData } from './templateData'
import { builtInTemplates, pickAllTemplateListWithoutH5 } from './templateRegistry'

const styles: TemplateStyle[] = ['module3', 'module6', 'module7']

/**
 * Has every field that a sent link gets, in its unset form: the round trip compares whole records,
 * so a default filled in on the way would count as a difference.
 */
const plainLink: TemplateLink = {
  title: 'Plain',
  url: 'https://plain.test',
  fileName: '',
  fileUrl: '',
  type: 'Url',
  icon: 'UnknownIcon',
  iconType: 'NoIcon',
  iconColor: '',
  iconColorStyle: 'Default',
  enablePassword: false,
  lockPassword: '',
  enableLeapUrl: false,
  leapUrl: '',
  leapStartTime: 0,
  leapEndTime: 0,
  scheduleStartTime: 0,
  scheduleEndTime: 0,
  timeZones: '',
}

/**
 * Times are digit strings here but 0 where unset, and both forms must come back unchanged. The
 * password starts with 0, which a detour through a number would lose. `laterField` is a key that
 * the code doesn't know and must pass on.
 */
const fullLink = {
  ...plainLink,
  title: 'Everything',
  fileName: 'menu.pdf',
  fileUrl: 'https://s3.test/menu.pdf',
  type: 'File',
  icon: 'TikTok',
  iconType: 'SocialIcon',
  iconColor: '#ff0000',
  iconColorStyle: 'Custom',
  enablePassword: true,
  lockPassword: '012345',
  enableLeapUrl: true,
  leapUrl: 'https://leap.test',
  leapStartTime: '1700000000000',
  leapEndTime: '1700000100000',
  scheduleStartTime: '1700000200000',
  scheduleEndTime: '1700000300000',
  timeZones: '3',
  uniqueId: 'link-2',
  laterField: 'kept',
}

const texts = { name: 'Ana 🌸', introduction: 'Two\nlines', shopTitle: '' }
/**
 * Mirrors what `filledTree` writes for each style: 'NEW' goes into `topTitle` of module6,
 * 'Stylist' into `desc` of module7, where `descLong` holds the introduction.
 */
const extraTexts = { module3: {}, module6: { marquee: 'NEW' }, module7: { label: 'Stylist' } }

/**
 * Throws when an accessor found nothing, so a changed layout fails here instead of leaving a
 * fixture half filled.
 */
function write(node: TemplateNode | undefined, props: object) {
  if (!node) throw new Error('The layout lacks a node')
  Object.assign(node.props, props)
}

function filledTree(style: TemplateStyle) {
  const tree = makeVid(defaultLayout(style))
  const { title, topTitle, desc, descLong } = getInfoData(style, tree)
  write(title, { title: texts.name })
  write(desc, { title: descLong ? 'Stylist' : texts.introduction })
  if (descLong) write(descLong, { title: texts.introduction })
  if (topTitle) write(topTitle, { title: 'NEW' })
  write(getShopBannerData(style, tree).shopBannerData, { title: texts.shopTitle })
  // These nodes and the `socials` of `fullPage` describe the same two accounts in different words:
  // `url` is `value` there, and 'Others' is 'Social'. Changing one without the other breaks the
  // round trip.
  write(getSoicalData(style, tree).iconGroup, {
    children: [
      { url: 'ana', icon: 'Instagram', iconColor: '#123456', iconColorStyle: 'Custom' },
      { url: 'ana.test', icon: 'Others', iconColor: '#123456', iconColorStyle: 'Default', laterField: 'kept' },
    ].map(props => createComponent({ moduleName: 'SocialItem', props })),
  })
  // What a later version may add.
  Object.assign(getBackgroundImageData(style, tree).backgroundImage ?? {}, { laterField: [1, { kept: true }] })
  // A section of an unknown kind, with a child, has to pass through load and save. It goes in
  // after `makeVid`, so it has no ids.
  tree.push({ moduleName: 'LaterSection', props: { children: [{ moduleName: 'LaterNode', props: {} }] } })
  return tree
}

/** A stored page with everything that a creator can put on it. */
const fullPage = (style: TemplateStyle) =>
  ({
    id: '7',
    parentId: style,
    cover: 'https://s3.test/cover.jpg',
    status: 'Published',
    block: filledTree(style),
    data: {
      ...texts,
      ...extraTexts[style],
      socials: [
        { value: 'ana', icon: 'Instagram', iconColor: '#123456', iconColorStyle: 'Custom' },
        { value: 'ana.test', icon: 'Social', iconColor: '#123456', iconColorStyle: 'Default', laterField: 'kept' },
      ],
      links: [plainLink, fullLink],
      laterList: ['kept'],
    } as object,
  }) as BioTemplate

/** Socials and links get new ids in every stored copy. */
const withoutIds = (tree: TemplateNode[]) =>
  forEachNode(structuredClone(tree), node => {
    delete node._vid
    delete node.vid
  })

describe('a stored page', () => {
  test.each(styles)('of %s comes back from load and save as it was', style => {
    const stored = fullPage(style)
    const sent = saveRequest(withWorkingTree(stored))

    expect(sent).toEqual({
      parentTemplateId: style,
      moduleName: style,
      cover: stored.cover,
      block: expect.anything(),
      data: stored.data,
      status: 'Published',
      id: '7',
      isForUpdate: false,
    })
    // The link group must be empty again, as links are stored in the record and stand in the tree
    // only while the page is open.
    expect(withoutIds(sent.block)).toEqual(withoutIds(stored.block))
  })

  test.each(styles)('of %s changes only where it was edited, and keeps its links on the device', style => {
    const open = withWorkingTree(fullPage(style))
    const before = saveRequest(open)
    write(getInfoData(style, open.templateOptions).title, { title: 'New name' })

    expect(saveRequest(open).data).toEqual({ ...before.data, name: 'New name' })
    // Saving empties the link group only in the copy that is sent; the open page must still hold
    // both links.
    expect(getLinkData(style, open.templateOptions).linkGroup?.props.children).toHaveLength(2)
    expect(getLinkData(style, before.block).linkGroup?.props.children).toEqual([])
  })

  test('of a style that only later versions know loses nothing', () => {
    // `saveRequest` lays what the tree yields over the stored record. For a style that isn't known
    // the tree must yield nothing, since even an empty list would replace the stored links.
    const stored = { ...fullPage('module7'), parentId: 'module8' as TemplateStyle }
    expect(saveRequest(withWorkingTree(stored)).data).toEqual(stored.data)
  })

  test('without its flat record keeps the texts of its tree', () => {
    // With no record to combine, the texts in the nodes must not be blanked, as they are the only
    // source of the record that is sent.
    const { data: _missing, ...stored } = fullPage('module7')
    expect(saveRequest(withWorkingTree(stored as BioTemplate)).data).toMatchObject({ ...texts, label: 'Stylist' })
  })
})

describe('socials', () => {
  // Returns the colours that the accounts have after combining. The group is looked up before and
  // read after, so this relies on `combineTemplateAndData` changing that node in place.
  const load = (nodes: object[], socials: object[]) => {
    const tree = defaultLayout('module3')
    const { iconGroup } = getSoicalData('module3', tree)
    write(iconGroup, { children: nodes.map(props => ({ moduleName: 'SocialItem', props })) })
    combineTemplateAndData(tree, { socials } as TemplateData, 'module3')
    return iconGroup?.props.children.map(({ props }: TemplateNode) => props.iconColor)
  }
  const red = { icon: 'Instagram', iconColor: 'red', iconColorStyle: 'Default' }
  const blue = { icon: 'Instagram', iconColor: 'blue' }
  const others = { icon: 'Others', iconColor: 'green' }

  // Colours of the tree stay when the accounts match the record in number and platform, with
  // 'Others' and 'Social' counting as one. Three nodes against two records give the record's red,
  // but no nodes at all give black.
  test.each([
    ['keep the colours of the same nodes', [blue, others], [red, { ...red, icon: 'Social' }], ['blue', 'green']],
    ["take the record's colour where the platform changed", [others], [red], ['red']],
    ["take the record's colour where neither names a platform", [{}, {}], [{ iconColor: 'red' }], ['red']],
    ["take the record's colours when their number changed", [blue, blue, blue], [red, red], ['red', 'red']],
    ['are black where the tree had none', [], [red], ['#000000']],
  ])('%s', (_, nodes, socials, colours) => {
    expect(load(nodes, socials)).toEqual(colours)
  })
})

test('a link edited on the device is sent with what the service wants to know', () => {
  const tree = defaultLayout('module6')
  // Missing fields get defaults, and times change form: the number 1700000000000 is sent as a
  // string, while the absent `leapEndTime` becomes 0.
  const props = { title: 'Shop', url: 'https://a.test', icon: '', scheduleStartTime: '', leapStartTime: 1700000000000 }
  write(getLinkData('module6', tree).linkGroup, { children: [{ moduleName: 'LinkItem', props }] })

  expect(getTemplateData(tree, 'module6').links).toEqual([
    {
      title: 'Shop',
      url: 'https://a.test',
      icon: 'UnknownIcon',
      iconType: 'NoIcon',
      iconColorStyle: 'Default',
      type: 'Url',
      enableLeapUrl: false,
      enablePassword: false,
      leapUrl: '',
      timeZones: '',
      leapStartTime: '1700000000000',
      leapEndTime: 0,
      scheduleStartTime: 0,
      scheduleEndTime: 0,
    },
  ])
})

describe('block accessors', () => {
  // The kinds stand in the order title, topTitle, desc, descLong, avatar, headerImage; undefined
  // means that the style has no such block.
  test.each([
    ['module3', ['InputTitle', undefined, 'Input', undefined, 'Image', undefined]],
    ['module6', ['InputTitle', 'Input', 'Input', undefined, 'Image', undefined]],
    ['module7', ['Input', undefined, 'Input', 'Input', 'Image', 'Image']],
  ] as const)('find every block of %s', (style, kinds) => {
    const tree = defaultLayout(style)
    const { title, topTitle, desc, descLong, avatar, headerImage } = getInfoData(style, tree)
    expect([title, topTitle, desc, descLong, avatar, headerImage].map(node => node?.moduleName)).toEqual(kinds)
    expect(avatar?.props.src).toBe(DEFAULT_AVATARS[style])
    expect(getBackgroundImageData(style, tree).backgroundImage?.style?.useFullSceenMode).toBe(true)
    expect(getSoicalData(style, tree).iconGroup?.moduleName).toBe('SocialGroup')
    expect(getLinkData(style, tree).linkGroup?.moduleName).toBe('LinkGroup')
    expect(getShopBannerData(style, tree).shopBannerData?.props.title).toBe('My Shop')
    expect(getLinkSwitch(style, tree)).toBe(true)
  })

  // The last column tells the cases apart: the link switch is undefined for an unknown style, but
  // false for a known one whose tree lacks the block. 'Module7' counts as unknown, so case matters
  // in style names.
  test.each([
    ['an unknown style', 'Module7', defaultLayout('module7'), undefined],
    ['a damaged tree', 'module7', [{ moduleName: 'Container', props: {} }], false],
    ['no tree', 'module7', undefined, false],
  ])('find nothing in %s', (_, style, tree, linkSwitch) => {
    expect(Object.values(getInfoData(style, tree)).filter(Boolean)).toEqual([])
    expect(getBackgroundImageData(style, tree).backgroundImage).toBeUndefined()
    expect(getSoicalData(style, tree).iconGroup).toBeUndefined()
    expect(getLinkData(style, tree).linkGroup).toBeUndefined()
    expect(getLinkSwitch(style, tree)).toBe(linkSwitch)
  })
})

describe('built-in templates', () => {
  test('are offered in their order, every node with an id of its own', () => {
    const registry = builtInTemplates()
    const offered = pickAllTemplateListWithoutH5(registry)
    expect(offered.map(({ moduleName }) => moduleName)).toEqual(['module7', 'module3', 'module6'])

    // Gathers the ids of all offered templates in one list, so a repeat across two templates is
    // noticed as well as one within a tree.
    const ids: unknown[] = []
    for (const { defaultLayoutOptions } of offered) {
      forEachNode(defaultLayoutOptions, node => {
        expect(node.vid).toMatch(/^vid_[0-9a-f]{10}$/)
        expect(node._vid).toBe(node.vid)
        ids.push(node.vid)
      })
    }
    expect(new Set(ids).size).toBe(ids.length)
  })

  test('get their pictures from the static host, where a default avatar stays known as one', () => {
    const tree = hostDefaultPictures(defaultLayout('module3'), 'https://static.test')
    const address = getInfoData('module3', tree).avatar?.props.src
    // The host goes in front, so the address still ends with the path, and that ending is what
    // `isDefaultAvatar` looks for.
    expect(address).toBe(`https://static.test${DEFAULT_AVATARS.module3}`)
    expect(isDefaultAvatar(address)).toBe(true)
    expect(isDefaultAvatar('https://s3.test/me.jpg')).toBe(false)
    expect(isDefaultAvatar('')).toBe(false)
  })
})

test('a loaded tree takes its stored ids as keys', () => {
  // The child has a key but no stored id: `_vid` takes the missing `vid`, so 'old' doesn't
  // survive.
  const [node] = changeUnderlineVid([{ moduleName: 'Container', vid: 'vid_1', props: { children: [{ _vid: 'old' }] } }])
  expect(node).toMatchObject({ _vid: 'vid_1', props: { children: [{ _vid: undefined }] } })
})
