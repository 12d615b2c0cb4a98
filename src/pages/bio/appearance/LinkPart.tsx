import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { usePageClick } from '@/core/tracking/usePageClick'
import { usePageEdits } from '@/pages/bio/usePageEdits'
import { getLinkData } from '@/utils/template/blockAccessors'
import { ColorLine } from './ColorLine'
import { FontGrid } from './FontGrid'
import { styleLinks } from './pageStyle'
import type { StylePartProps } from './StylePartProps'

interface Option {
  label: string
  /** As the page keeps it. */
  value: string
  /** Where the page keeps a number, the largest that means this option. */
  most: number
  /** Of the button that stands for it. */
  sample: { borderRadius?: number; borderWidth?: number }
}

const CORNERS: Option[] = [
  { label: 'None', value: '0px', most: 0, sample: { borderRadius: 0 } },
  { label: 'Small', value: '10px', most: 6, sample: { borderRadius: pt(10) } },
  { label: 'Large', value: '18px', most: 11, sample: { borderRadius: pt(20) } },
  { label: 'Full', value: '50px', most: 26, sample: { borderRadius: pt(50) } },
]
const BORDERS: Option[] = [
  { label: 'None', value: '0px', most: 0, sample: {} },
  { label: 'Small', value: '1px', most: 1, sample: { borderWidth: pt(2) } },
  { label: 'Large', value: '2px', most: 2, sample: { borderWidth: pt(4) } },
  { label: 'Full', value: '3px', most: 4, sample: { borderWidth: pt(8) } },
]

/** How the page's link buttons look. */
export function LinkPart({ page: { parentId, templateOptions }, onColor }: Pick<StylePartProps, 'page' | 'onColor'>) {
  const { editPage } = usePageEdits()
  const click = usePageClick()
  const { buttonStyle, titleStyle } = getLinkData(parentId, templateOptions).linkGroup?.props.linkGroupStyle ?? {}

  return (
    <ScrollView showsVerticalScrollIndicator={false} style={styles.scroll} contentContainerStyle={styles.content}>
      <Options
        title="Round corners"
        options={CORNERS}
        chosen={buttonStyle?.borderRadius}
        onChoose={({ value, label }) => {
          editPage(styleLinks({ buttonStyle: { borderRadius: value } }))
          click('round_click', 'round', { size: label })
        }}
      />
      <ColorLine
        label="Button color"
        color={buttonStyle?.backgroundColor}
        onPress={() => {
          click('button_color_click', 'btn_cor')
          onColor('linkButton')
        }}
      />
      <Options
        title="Link border"
        options={BORDERS}
        chosen={buttonStyle?.borderWidth}
        onChoose={({ value, label }) => {
          editPage(styleLinks({ buttonStyle: { borderWidth: value } }))
          click('link_border_click', 'btn_cor', { size: label })
        }}
      />
      <ColorLine
        label="Link border color"
        color={buttonStyle?.borderColor}
        onPress={() => {
          click('link_color_click', 'link_cor')
          onColor('linkBorder')
        }}
      />
      <Text style={styles.title}>FONTS</Text>
      <FontGrid
        chosen={titleStyle?.fontFamily}
        onChoose={({ settingToWeb, font }) => {
          editPage(styleLinks({ titleStyle: { fontFamily: settingToWeb } }))
          click('link_font_click', 'link_font', { link_fonts: font })
        }}
      />
      <ColorLine
        label="Fonts color"
        color={titleStyle?.color}
        onPress={() => {
          click('link_fontcolor_click', 'link_fontcolor', { link_fontcolor: titleStyle?.color ?? '' })
          onColor('linkText')
        }}
      />
    </ScrollView>
  )
}

interface OptionsProps {
  title: string
  options: Option[]
  chosen?: string | number
  onChoose: (option: Option) => void
}

/** Themes also write values between these: then the larger one is marked. */
function Options({ title, options, chosen, onChoose }: OptionsProps) {
  const size = Number.parseFloat(`${chosen}`) || 0
  const largest = ({ value, most }: Option) => (typeof chosen === 'number' ? most : Number.parseFloat(value))
  const current = options.find(option => size <= largest(option)) ?? options.at(-1)
  return (
    <>
      <Text style={styles.title}>{title.toUpperCase()}</Text>
      <View accessibilityRole="radiogroup" aria-label={title} style={styles.options}>
        {options.map(option => (
          <DefaultButton
            key={option.label}
            accessibilityRole="radio"
            aria-checked={option === current}
            onPress={() => onChoose(option)}
            style={[
              styles.option,
              option.sample,
              option === current && [styles.current, { borderWidth: option.sample.borderWidth ?? 1 }],
            ]}
          >
            <Text style={styles.label}>{option.label}</Text>
          </DefaultButton>
        ))}
      </View>
    </>
  )
}

const styles = StyleSheet.create({
  scroll: { maxHeight: pt(928) },
  content: { paddingHorizontal: pt(32), paddingBottom: pt(24) },
  title: { ...FONTS.SFProText500, marginTop: pt(20), fontSize: pt(26), lineHeight: pt(36), color: COLORS.weightBlack },
  options: { marginVertical: pt(16), flexDirection: 'row', justifyContent: 'space-between' },
  option: {
    width: pt(156),
    height: pt(80),
    alignItems: 'center',
    justifyContent: 'center',
    borderColor: COLORS.gray6,
    backgroundColor: COLORS.gary2,
  },
  current: { borderColor: COLORS.weightBlack },
  label: { ...FONTS.SFProText400, fontSize: pt(24), color: COLORS.weightBlack },
})
