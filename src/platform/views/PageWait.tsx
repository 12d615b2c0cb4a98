import { StyleSheet, View } from 'react-native'
import loading from '@/assets/animations/loading.json'
import { spokenAlone } from '@/platform/screenReader/spoken'
import { Lottie } from './Lottie'

/** Covers a web page that has yet to come. */
export const PageWait = () => (
  <View style={styles.cover}>
    <View {...spokenAlone} accessibilityRole="progressbar" accessibilityLabel="Loading">
      <Lottie source={loading} style={styles.sign} />
    </View>
  </View>
)

const styles = StyleSheet.create({
  cover: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', backgroundColor: '#ffffff' },
  sign: { width: 72, height: 72 },
})
