import X from 'lucide-react-native/icons/x'
import { StyleSheet, Text, View } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { IconButton } from '@/components/buttons/IconButton'
import { RadioMark } from '@/components/fields/RadioMark'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { CActionSheet } from './CActionSheet'
import { LayerTitle } from './LayerTitle'

export interface Choice<Value extends string> {
  value: Value
  label: string
}

interface ChoiceSheetProps<Value extends string> {
  id: string
  isOpen: boolean
  title: string
  /** For screen readers alone. */
  isTitleHidden?: boolean
  choices: readonly Choice<Value>[]
  chosen: Value
  /** Also when that row was chosen already; the sheet closes. */
  onChoose: (choice: Choice<Value>) => void
  onClose: () => void
  /** The cross was pressed. */
  onCross?: () => void
}

/** A sheet of rows, one of which is in force. */
export function ChoiceSheet<Value extends string>(props: ChoiceSheetProps<Value>) {
  const { id, isOpen, title, isTitleHidden, choices, chosen, onChoose, onClose, onCross } = props
  const cross = () => {
    onCross?.()
    onClose()
  }
  return (
    <CActionSheet
      id={id}
      accessibilityLabel={title}
      showSheet={isOpen}
      onClose={onClose}
      showModeRender={
        <>
          {!isTitleHidden && (
            <View style={styles.header}>
              <LayerTitle text={title} style={styles.title} />
              <IconButton accessibilityLabel="Close" type="image" source={X} style={styles.cross} onPress={cross} />
            </View>
          )}
          <View accessibilityRole="radiogroup" accessibilityLabel={title}>
            {choices.map(choice => {
              const isChosen = choice.value === chosen
              return (
                <DefaultButton
                  key={choice.value}
                  accessibilityRole="radio"
                  aria-checked={isChosen}
                  style={styles.row}
                  onPress={() => {
                    onChoose(choice)
                    onClose()
                  }}
                >
                  <Text style={[styles.label, isChosen && styles.chosen]}>{choice.label}</Text>
                  <RadioMark checked={isChosen} />
                </DefaultButton>
              )
            })}
          </View>
        </>
      }
    />
  )
}

const line = {
  flexDirection: 'row',
  alignItems: 'center',
  justifyContent: 'space-between',
  paddingHorizontal: pt(32),
} as const

const styles = StyleSheet.create({
  header: { ...line, height: pt(88), borderBottomWidth: StyleSheet.hairlineWidth, borderColor: COLORS.gray6 },
  title: { ...FONTS.SFProText600, fontSize: pt(32), color: COLORS.weightBlack },
  cross: { width: pt(40), height: pt(40) },
  row: { ...line, height: pt(96) },
  label: { ...FONTS.SFProText300, fontSize: pt(28), color: COLORS.weightBlack },
  chosen: FONTS.SFProText600,
})
