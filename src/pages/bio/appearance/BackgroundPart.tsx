import Blend from 'lucide-react-native/icons/blend'
import { StyleSheet, Text, View } from 'react-native'
import { Vector } from '@/components/pictures/Vector'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { usePageClick } from '@/core/tracking/usePageClick'
import { usePageEdits } from '@/pages/bio/usePageEdits'
import { Slider } from '@/platform/views/Slider'
import { getBackgroundImageData } from '@/utils/template/blockAccessors'
import { BackgroundTile } from './BackgroundTile'
import { ColorLine } from './ColorLine'
import { CoverTile } from './CoverTile'
import { FoldingRow } from './FoldingRow'
import { tintPage } from './pageStyle'
import type { StylePartProps } from './StylePartProps'

/** What lies behind the page: its picture under a colour, and in one style a cover. */
export function BackgroundPart({ row, onRow, ...part }: StylePartProps) {
  const click = usePageClick()
  const rows = [
    { label: 'Cover image', event: 'cover_click', area: 'cover', content: <CoverTile {...part} /> },
    { label: 'Background image', event: 'bg_up_click', area: 'bg_up', content: <BackgroundTile {...part} /> },
    { label: 'Filter color', event: 'color_click', area: 'color', content: <Tint {...part} /> },
  ].slice(part.page.parentId === 'module7' ? 0 : 1)

  return rows.map(({ label, event, area, content }, index) => (
    <FoldingRow
      key={label}
      label={label}
      isOpen={index === row}
      onPress={() => {
        click(event, area)
        onRow(index === row ? -1 : index)
      }}
    >
      {content}
    </FoldingRow>
  ))
}

function Tint({ page, onColor, tryOn }: Pick<StylePartProps, 'page' | 'onColor' | 'tryOn'>) {
  const { editPage } = usePageEdits()
  const click = usePageClick()
  const { backgroundColor, opacity = 0 } =
    getBackgroundImageData(page.parentId, page.templateOptions).backgroundImage?.style ?? {}

  const setOpacity = (percent: number) => {
    editPage(tintPage({ opacity: percent / 100 }))
    tryOn()
    click('opacity_click', 'opacity', { pencent: percent / 100 })
  }

  return (
    <>
      <ColorLine
        label="Filter color"
        color={backgroundColor}
        onPress={() => {
          click('custom_click', 'custom')
          onColor('background')
        }}
      />
      <View style={styles.line}>
        <Vector icon={Blend} size={pt(40)} color={COLORS.weightBlack} />
        <Text style={styles.label}>Opacity</Text>
      </View>
      <Slider
        accessibilityLabel="Opacity"
        value={opacity * 100}
        onValueChange={percent => tryOn(tintPage({ opacity: percent / 100 }))}
        onSlidingComplete={setOpacity}
        height={pt(80)}
        colors={{ filled: COLORS.black3, rest: COLORS.gray6, knob: COLORS.white }}
      />
    </>
  )
}

const styles = StyleSheet.create({
  line: { height: pt(80), flexDirection: 'row', alignItems: 'center', gap: pt(16) },
  label: { ...FONTS.SFProText400, fontSize: pt(26), color: COLORS.weightBlack },
})
