import { useNavigation } from '@react-navigation/native'
import { ScrollView, StyleSheet, TextInput, View } from 'react-native'
import { TextButton } from '@/components/buttons/TextButton'
import { useKeyboardShown } from '@/components/fields/useKeyboardShown'
import { KeyboardRoom } from '@/components/overlays/KeyboardRoom'
import { COLORS } from '@/core/look/styles'

/** A message field that stays above the keyboard. */
export function KeyStack() {
  const navigation = useNavigation()
  const isKeyboardShown = useKeyboardShown()
  return (
    <View style={styles.page}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.content}>
        <TextButton title="Go to waterfalllist" color="black" onPress={() => navigation.navigate('demo2')} />
      </ScrollView>
      <View style={styles.bar}>
        <TextInput
          multiline
          autoFocus
          placeholder="Write your message"
          placeholderTextColor={COLORS.gray14}
          underlineColorAndroid="transparent"
          style={styles.field}
        />
        {isKeyboardShown && <TextButton title="Send" size="small" color="light" style={styles.send} />}
      </View>
      <KeyboardRoom />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
  content: { padding: 16 },
  bar: { flexDirection: 'row', alignItems: 'center', minHeight: 50, padding: 8 },
  field: {
    flex: 1,
    marginRight: 10,
    padding: 10,
    borderWidth: 1,
    borderColor: '#CCC',
    borderRadius: 10,
    fontSize: 16,
    textAlignVertical: 'top',
  },
  send: { width: 80 },
})
