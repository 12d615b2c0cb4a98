/*
 * Draws the Headings and Body rows of the style editor, each folding open to a font grid and a
 * colour line. What a row shows as chosen is read from the page's tree, and a picked font goes
 * back into it through `editPage`. A colour is not changed here: the press only passes the
 * target's name to `onColor`. The parent holds which row is open, so this part keeps no state.
 */
import { ScrollView, StyleSheet, Text } from 'react-native'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { usePageClick } from '@/core/tracking/usePageClick'
import { usePageEdits } from '@/pages/bio/usePageEdits'
import { getInfoData } from '@/utils/template/blockAccessors'
import { ColorLine } from './ColorLine'
import { FoldingRow } from './FoldingRow'
import { FontGrid } from './FontGrid'
import { styleBody, styleHeadings } from './pageStyle'
import type { StylePartProps } from './StylePartProps'

/** How the page's texts look: the name and the shop's name, and all the others. */
export function TextPart({ page: { parentId, templateOptions }, row, onRow, onColor }: StylePartProps) {
  // `row` is the index of the open row. Pressing that row again sends -1, which matches no index
  // and so folds both.
  const { editPage } = usePageEdits()
  const click = usePageClick()
  const { title, desc } = getInfoData(parentId, templateOptions)

  // `look` comes from one node, while `restyle` may write to several: Headings shows the style of
  // `title`, but `styleHeadings` also restyles `topTitle` and the shop banner. `as const` keeps
  // the targets as the literals 'headings' and 'body', which are keys of `COLOR_TARGETS`.
  const rows = [
    { label: 'Headings', look: title?.style, restyle: styleHeadings, target: 'headings', code: 'head' },
    { label: 'Body', look: desc?.style, restyle: styleBody, target: 'body', code: 'body' },
  ] as const

  return (
    <ScrollView showsVerticalScrollIndicator={false} style={styles.scroll}>
      {rows.map(({ label, look, restyle, target, code }, index) => (
        <FoldingRow key={label} label={label} isOpen={index === row} onPress={() => onRow(index === row ? -1 : index)}>
          <Text style={styles.title}>Fonts</Text>
          <FontGrid
            chosen={look?.fontFamily}
            onChoose={({ settingToWeb, font }) => {
              // The tree gets the web form of the font, as styles are kept as web values; tracking
              // gets `font`.
              editPage(restyle({ fontFamily: settingToWeb }))
              click(`${code}_font_click`, `${code}_font`, { fonts: font })
            }}
          />
          <ColorLine
            label="Color"
            color={look?.color}
            onPress={() => {
              click(`${code}_color_click`, `${code}_color`)
              onColor(target)
            }}
          />
        </FoldingRow>
      ))}
    </ScrollView>
  )
}

const styles = StyleSheet.create({
  scroll: { maxHeight: pt(760) },
  title: { ...FONTS.SFProText400, fontSize: pt(26), lineHeight: pt(36), color: COLORS.weightBlack },
})
