import { useNavigation } from '@react-navigation/native'
import { StyleSheet } from 'react-native'
import { HeaderAction } from './HeaderAction'

export function CancelButton() {
  const navigation = useNavigation()
  return <HeaderAction title="Cancel" onPress={navigation.goBack} style={styles.title} />
}

const styles = StyleSheet.create({
  // A little darker than plain red, to be readable on white.
  title: { color: '#DB0000' },
})
