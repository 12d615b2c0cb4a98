import { useRoute } from '@react-navigation/native'
import { StyleSheet, Text, View } from 'react-native'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'

/** Stands where a screen is still to come: its name, in the app's own look. */
export function Placeholder() {
  const { name } = useRoute()
  return (
    <View style={styles.page}>
      <Text style={styles.name}>{name}</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.white },
  name: { ...FONTS.SFProText600, fontSize: pt(36), color: COLORS.black2 },
})
