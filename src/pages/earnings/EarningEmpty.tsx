import { StyleSheet, View } from 'react-native'
import { SurprisedFace } from '@/components/pictures/SurprisedFace'
import { QuotedText } from '@/components/waiting/QuotedText'
import { pt } from '@/core/look/pt'

export const EarningEmpty = () => (
  <View style={styles.frame}>
    <QuotedText lines={[['*NO DATA* FOUND', SurprisedFace]]} />
  </View>
)

const styles = StyleSheet.create({
  frame: { height: pt(600), justifyContent: 'center', alignItems: 'center' },
})
