import { useState } from 'react'
import { ScrollView, StyleSheet, Text, TextInput, View } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { COLORS } from '@/core/look/styles'
import type { ColorMode } from './colorText'

const MODES = ['Hex', 'RGB', 'HSL']

/** A list of choices that unfolds below its field and can be searched. */
export function ModeDropdown({ onModeChange }: { onModeChange: (mode: ColorMode) => void }) {
  const [chosen, setChosen] = useState('Hex')
  const [isOpen, setIsOpen] = useState(false)
  const [search, setSearch] = useState('')
  const found = MODES.filter(mode => mode.toLowerCase().includes(search.toLowerCase()))

  function choose(mode: string) {
    setChosen(mode)
    setIsOpen(false)
    setSearch('')
    onModeChange(mode.toLowerCase() as ColorMode)
  }

  return (
    <View style={styles.dropdown}>
      <DefaultButton
        accessibilityLabel={`Colour mode: ${chosen}`}
        aria-expanded={isOpen}
        style={[styles.field, isOpen && styles.open]}
        onPress={() => setIsOpen(!isOpen)}
      >
        <Text>{chosen}</Text>
      </DefaultButton>
      {isOpen && (
        <ScrollView style={styles.list} keyboardShouldPersistTaps="handled">
          <TextInput
            accessibilityLabel="Search a mode"
            placeholder="Search..."
            placeholderTextColor={COLORS.gray14}
            value={search}
            onChangeText={setSearch}
            style={styles.row}
          />
          {found.map(mode => (
            <DefaultButton key={mode} style={styles.row} onPress={() => choose(mode)}>
              <Text>{mode}</Text>
            </DefaultButton>
          ))}
        </ScrollView>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  dropdown: { flex: 1 },
  field: {
    height: 30,
    justifyContent: 'center',
    paddingHorizontal: 8,
    borderWidth: 0.5,
    borderRadius: 8,
    borderColor: 'gray',
  },
  open: { borderColor: 'blue' },
  list: { maxHeight: 180 },
  row: { height: 45, justifyContent: 'center', paddingHorizontal: 8 },
})
