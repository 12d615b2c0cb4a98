import { useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { ColorPicker } from '@/components/fields/ColorPicker'
import { pt } from '@/core/look/pt'
import { COLORS, SIZES } from '@/core/look/styles'
import { type ColorMode, colorText } from './colorText'
import { ModeDropdown } from './ModeDropdown'

export function ColorSample() {
  const [color, setColor] = useState('#FFFFFF')
  const [mode, setMode] = useState<ColorMode>('hex')
  return (
    <View style={styles.sample}>
      <ColorPicker onChange={setColor} />
      <View style={styles.words}>
        <ModeDropdown onModeChange={setMode} />
        <View style={styles.box}>
          <Text style={styles.text}>{colorText(color, mode)}</Text>
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  sample: { width: SIZES.width, marginHorizontal: -pt(24), gap: pt(24) },
  words: { flexDirection: 'row', alignItems: 'flex-start', gap: pt(24), paddingHorizontal: pt(32) },
  box: {
    minWidth: pt(204),
    height: pt(80),
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: pt(12),
    backgroundColor: COLORS.gary2,
  },
  text: { fontSize: SIZES.fontSize28 },
})
