import { StyleSheet, Text, View } from 'react-native'
import { CWaterfallList } from './CWaterfallList'

export const Demo2 = () => (
  <View style={styles.page}>
    <Text>Demo2Screen</Text>
    <CWaterfallList />
  </View>
)

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#fff' } })
