import Rocket from 'lucide-react-native/icons/rocket'
import { StyleSheet, View } from 'react-native'
import { QuotedText } from '@/components/waiting/QuotedText'
import { COLORS } from '@/core/look/styles'

/** Stands in the place of retailers that nobody has found. */
export const RetailerMissing = () => (
  <View style={styles.page}>
    <QuotedText
      lines={[
        ['THIS RETAILER IS STILL', Rocket],
        '*ON THE WAY* TO JOIN US.',
        'FEEL FREE TO CHECK OUT',
        '*OTHER RETAILERS.*',
      ]}
    />
  </View>
)

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: COLORS.white },
})
