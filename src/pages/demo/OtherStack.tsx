import { useNavigation } from '@react-navigation/native'
import { StyleSheet, Text, View } from 'react-native'
import { TextButton } from '@/components/buttons/TextButton'
import { CTextTicker } from './CTextTicker'
import { HeightEqualExample } from './HeightEqualExample'
import { CImageGallery } from './samples/CImageGallery'
import { SAMPLE_AVATAR } from './samples/samplePictures'

export function OtherStack() {
  const navigation = useNavigation()
  const look = { style: styles.button, textStyle: styles.title }
  return (
    <View style={styles.page}>
      <Text>DemoScreen</Text>
      <TextButton title="LOGIN" {...look} />
      <TextButton title="下一页" {...look} onPress={() => navigation.navigate('demo2')} />
      <TextButton title="input" {...look} />
      <CTextTicker />
      <CImageGallery pictures={[SAMPLE_AVATAR, SAMPLE_AVATAR]} />
      <View style={styles.list}>
        <HeightEqualExample />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', overflow: 'hidden', backgroundColor: '#fff' },
  button: { width: 200, marginVertical: 10, borderRadius: 3, backgroundColor: 'blue' },
  title: { color: '#fff' },
  list: { flex: 1, width: '100%' },
})
