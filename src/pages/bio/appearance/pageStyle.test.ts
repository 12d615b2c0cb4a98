/*
 * Checks the page changes on the default layouts of three styles: a theme reaches the blocks it
 * should, and restoring the earlier tree undoes it completely. A further case covers a tint of
 * zero opacity. Changes run inside `produce`, which leaves its input as it was, so `before` can
 * serve both as the source of the restore and as the expected result.
 */
import { createNextState as produce } from '@reduxjs/toolkit'
import type { TemplateNode, TemplateStyle } from '@/types/template'
import { getBackgroundImageData, getInfoData, getLinkData, getSoicalData } from '@/utils/template/blockAccessors'
import { defaultLayout } from '@/utils/template/defaultLayouts'
import { changeUnderlineVid } from '@/utils/template/nodeIds'
import { applyTheme, restoreLook, setBackground, tintPage } from './pageStyle'
import { THEMES } from './themes'

const STYLES: TemplateStyle[] = ['module3', 'module6', 'module7']

const account = (icon: string, url: string): TemplateNode => ({
  moduleName: 'SocialItem',
  _vid: icon,
  props: { icon, url },
})

/**
 * The layout is cloned because the lines below write straight into the tree, outside `produce`.
 * One account has an address and one has none, to reach both branches of the icon colouring.
 */
const pageOf = (style: TemplateStyle) => {
  const tree = changeUnderlineVid(structuredClone(defaultLayout(style)))
  const { iconGroup } = getSoicalData(style, tree)
  if (iconGroup) iconGroup.props.children = [account('Instagram', 'https://a.test'), account('TikTok', '')]
  // Also sets `useFullSceenMode`, so the picture's block already has it before the theme comes.
  setBackground('https://a.test/wall.jpg')(tree, style)
  return tree
}

test.each(STYLES)('a theme restyles a page of %s, and the look before it comes back whole', style => {
  const before = pageOf(style)
  const themed = produce(before, tree => applyTheme(THEMES.Laurel)(tree, style))

  const { title, topTitle, desc } = getInfoData(style, themed)
  // Not each style need have both headings; a missing one is passed over.
  for (const heading of [title, topTitle]) {
    if (heading) expect(heading.style).toMatchObject({ fontFamily: 'Futura', color: '#222222' })
  }
  expect(desc?.style).toMatchObject({ fontFamily: 'Helvetica Neue' })
  expect(getLinkData(style, themed).linkGroup?.props.linkGroupStyle.buttonStyle.backgroundColor).toBe('#ECE8DF')
  // Laurel names no opacity, so 0.5 is the default of `applyTheme`. The unchanged `src` shows that
  // a theme leaves the picture alone.
  expect(getBackgroundImageData(style, themed).backgroundImage).toMatchObject({
    props: { src: 'https://a.test/wall.jpg' },
    style: { backgroundColor: '#ABA594', opacity: 0.5, useFullSceenMode: true },
  })
  const colors = getSoicalData(style, themed).iconGroup?.props.children.map(
    (node: TemplateNode) => node.props.iconColor,
  )
  expect(colors).toEqual(['#222222', undefined]) // a place without an address keeps its colour

  // `restoreLook` can leave keys set to undefined, such as `iconColor`. `toEqual` counts these as
  // absent; `toStrictEqual` would not.
  expect(produce(themed, tree => restoreLook(before)(tree, style))).toEqual(before)
})

// Guards against treating 0 as a missing value: a truthiness test on `opacity` would drop it.
test('the tint can be taken away whole', () => {
  const page = produce(pageOf('module7'), tree => tintPage({ opacity: 0 })(tree, 'module7'))
  expect(getBackgroundImageData('module7', page).backgroundImage?.style?.opacity).toBe(0)
})
