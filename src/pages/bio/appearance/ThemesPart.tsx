/*
 * Offers the page's earlier look and the ready-made themes as a group of radio tiles. The tree is
 * kept as it was at the first render, and the Applied tile is both drawn from that copy and
 * restored from it. Pressing a tile tracks the click, marks the tile and hands its change to
 * `editPage`, so a choice takes effect at once without a confirming step.
 */
import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import type { PageChange } from '@/actions/bio/editor'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { usePageClick } from '@/core/tracking/usePageClick'
import { usePageEdits } from '@/pages/bio/usePageEdits'
import { applyTheme, restoreLook, themeOf } from './pageStyle'
import type { StylePartProps } from './StylePartProps'
import { ThemePicture } from './ThemePicture'
import { THEMES } from './themes'

/** Ready-made looks, and the way back to the one that the page had when they came up. */
export function ThemesPart({ page }: Pick<StylePartProps, 'page'>) {
  const { editPage } = usePageEdits()
  const click = usePageClick()
  // Marks the tile pressed last in this mounting, not a theme recognised in the page: a page that
  // already looks like Gray still starts with Applied marked.
  const [chosen, setChosen] = useState('Applied')
  // The setter is left out on purpose of the value: later renders bring a `page` with a theme in
  // it, and following that would lose the way back. A new mounting takes a new starting point.
  const [before] = useState(page.templateOptions ?? [])

  // `label` serves as key, caption, tracked name and mark of choice, so no theme may be called
  // 'Applied' as well.
  const tile = (label: string, theme: Parameters<typeof ThemePicture>[0], change: PageChange) => (
    <DefaultButton
      key={label}
      accessibilityLabel={label}
      accessibilityRole="radio"
      aria-checked={label === chosen}
      onPress={() => {
        click('applied_click', 'applied', { theme: label })
        setChosen(label)
        editPage(change)
      }}
      style={styles.tile}
    >
      <View style={[styles.frame, label === chosen && styles.chosen]}>
        <ThemePicture {...theme} />
      </View>
      <Text style={styles.label}>{label}</Text>
    </DefaultButton>
  )

  // `Object.entries` puts the theme tiles in the order in which `THEMES` lists them, after
  // Applied.
  return (
    <View accessibilityRole="radiogroup" style={styles.tiles}>
      {tile('Applied', themeOf(page.parentId, before), restoreLook(before))}
      {Object.entries(THEMES).map(([label, theme]) => tile(label, theme, applyTheme(theme)))}
    </View>
  )
}

const styles = StyleSheet.create({
  tiles: {
    paddingHorizontal: pt(32),
    paddingTop: pt(16),
    paddingBottom: pt(24),
    flexDirection: 'row',
    flexWrap: 'wrap',
    columnGap: pt(24),
    rowGap: pt(28),
  },
  tile: { width: pt(152), alignItems: 'center', gap: pt(12) },
  frame: {
    width: pt(152),
    height: pt(116),
    padding: pt(4),
    borderRadius: pt(12),
    borderWidth: 1,
    borderColor: COLORS.gray6,
  },
  chosen: { borderColor: COLORS.weightBlack },
  label: { ...FONTS.SFProText400, fontSize: pt(24), lineHeight: pt(32), color: COLORS.weightBlack },
})
