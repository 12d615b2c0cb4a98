import { StyleSheet, View } from 'react-native'
import loading from '@/assets/animations/loading.json'
import { loadingRole } from '@/platform/screenReader/loadingRole'
import { Lottie } from './Lottie'

/** Covers a web page that has yet to come. */
export const PageWait = () => (
  <View style={styles.cover}>
    <View {...loadingRole}>
      <Lottie source={loading} style={styles.sign} />
    </View>
  </View>
)

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', backgroundColor: '#ffffff' },
  sign: { width: 72, height: 72 },
})
