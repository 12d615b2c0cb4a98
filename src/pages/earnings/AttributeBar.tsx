import ArrowDownUp from 'lucide-react-native/icons/arrow-down-up'
import ChevronDown from 'lucide-react-native/icons/chevron-down'
import { useState } from 'react'
import { StyleSheet, Text } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { Flex } from '@/components/Flex'
import { type Choice, ChoiceSheet } from '@/components/overlays/ChoiceSheet'
import { Vector } from '@/components/pictures/Vector'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { ListDates } from './ListDates'

interface AttributeBarProps<Value extends string> {
  choices: readonly Choice<Value>[]
  chosen: Value
  /** The choices are types to filter by, not orders. */
  isFilter?: boolean
  onChoose: (choice: Choice<Value>) => void
  onDateChange: (startUtc: number, endUtc: number) => void
  onDatePress?: () => void
  onSheetPress?: () => void
  onSheetCross?: () => void
}

/** The dates of a list on the left, its order or type on the right. */
export function AttributeBar<Value extends string>(props: AttributeBarProps<Value>) {
  const { choices, chosen, isFilter, onChoose, onDateChange, onDatePress, onSheetPress, onSheetCross } = props
  const [isOpen, setOpen] = useState(false)
  const type = choices.find(({ value }) => value === chosen)?.label ?? 'All'

  const open = () => {
    onSheetPress?.()
    setOpen(true)
  }

  return (
    <Flex style={styles.bar}>
      <ListDates onChange={onDateChange} onPress={onDatePress} />
      <DefaultButton hitSlop={{ top: 12, bottom: 12 }} style={styles.narrow} onPress={open}>
        <Flex style={styles.button}>
          {!isFilter && <Vector icon={ArrowDownUp} size={pt(28)} color={COLORS.black2} />}
          <Text numberOfLines={1} style={[styles.text, styles.narrow]}>
            {isFilter ? `TYPE:${type}` : 'SORT BY'}
          </Text>
          {isFilter && <Vector icon={ChevronDown} size={pt(24)} color={COLORS.black2} />}
        </Flex>
      </DefaultButton>
      <ChoiceSheet
        id="AttributeBarSort"
        isOpen={isOpen}
        title={isFilter ? 'TYPE' : 'SORT BY'}
        choices={choices}
        chosen={chosen}
        onChoose={onChoose}
        onClose={() => setOpen(false)}
        onCross={onSheetCross}
      />
    </Flex>
  )
}

const styles = StyleSheet.create({
  bar: {
    width: pt(700),
    height: pt(100),
    alignSelf: 'center',
    justifyContent: 'space-between',
    borderBottomWidth: 1,
    borderColor: COLORS.gray5,
  },
  button: { gap: pt(4) },
  narrow: { flexShrink: 1 },
  text: { ...FONTS.SFProText500, fontSize: pt(24), lineHeight: pt(36), color: COLORS.black2 },
})
