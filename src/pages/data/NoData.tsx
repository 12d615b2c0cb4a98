import { StyleSheet, View } from 'react-native'
import { SurprisedFace } from '@/components/pictures/SurprisedFace'
import { QuotedText } from '@/components/waiting/QuotedText'
import { pt } from '@/core/look/pt'

export const NoData = () => (
  <View style={styles.box}>
    <QuotedText lines={[['*NO DATA* FOUND.', SurprisedFace]]} />
  </View>
)

const styles = StyleSheet.create({
  box: {
    width: pt(686),
    height: pt(428),
    alignSelf: 'center',
    justifyContent: 'center',
    alignItems: 'center',
    borderRadius: pt(12),
    backgroundColor: 'rgba(241, 242, 245, 0.5)',
  },
})
