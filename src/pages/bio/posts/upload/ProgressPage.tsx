import { StyleSheet, Text, View } from 'react-native'
import loadingAnimation from '@/assets/animations/loading.json'
import { Icon } from '@/components/pictures/Icon'
import { pt } from '@/core/look/pt'
import { FONTS } from '@/core/look/styles'
import { progressRole } from '@/platform/screenReader/loadingRole'
import { UploadFooter } from './UploadFooter'

/** How much of a video is sent. */
export function ProgressPage({ percent }: { percent: number }) {
  return (
    <View style={styles.page}>
      <View {...progressRole('Uploading', percent)} style={styles.middle}>
        <Icon type="lottie" lottieSource={loadingAnimation} style={styles.animation} />
        <Text style={styles.number}>
          {percent}
          <Text style={styles.sign}>%</Text>
        </Text>
      </View>
      <UploadFooter disabled />
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: '#fff' },
  middle: { flex: 1, justifyContent: 'center', alignItems: 'center', gap: pt(16) },
  animation: { width: pt(120), height: pt(120) },
  number: { ...FONTS.SFProText600, fontSize: pt(56), fontStyle: 'italic', color: '#000' },
  sign: { fontSize: pt(32) },
})
