// No screen shows this.

import { StyleSheet, View } from 'react-native'
import { setting } from '@/core/setting'
import { WebView } from '@/platform/views/WebView'

/** Stand for what a guarded video would ask for. */
const HEADERS = { Authorization: 'Bearer sample', 'X-Custom-Header': 'sample' }

/** Two videos with the controls that the system gives them. */
export function CVideo() {
  const uri = setting('DEMO_VIDEO_URL')
  return (
    <View style={styles.box}>
      <WebView source={{ uri, headers: HEADERS }} style={styles.wide} />
      <WebView source={{ uri }} style={styles.narrow} />
    </View>
  )
}

const styles = StyleSheet.create({
  box: { height: 400, alignItems: 'center', justifyContent: 'center' },
  wide: { flex: 0, width: '100%', height: 200 },
  narrow: { flex: 0, width: 300, height: 195, marginTop: 5 },
})
