import { StyleSheet, View } from 'react-native'
import { ActionBar } from '@/components/tabs/ActionBar'
import { COLORS } from '@/core/look/styles'
import { AllTemplate } from './AllTemplate'

/** What those see who have no page yet. */
export const StartTemplate = () => (
  <View style={styles.page}>
    <ActionBar num={1} />
    <AllTemplate />
  </View>
)

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
})
