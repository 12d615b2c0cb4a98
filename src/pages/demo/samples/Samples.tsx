import { useNavigation } from '@react-navigation/native'
import dayjs from 'dayjs'
import { BlurView } from 'expo-blur'
import { requestCameraPermissionsAsync } from 'expo-image-picker'
import { useContext } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import bounce from '@/assets/animations/bounce.json'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { TextButton } from '@/components/buttons/TextButton'
import { Icon } from '@/components/pictures/Icon'
import { Image } from '@/components/pictures/Image'
import { Pager } from '@/components/tabs/Pager'
import { COLORS } from '@/core/look/styles'
import { darkTheme, lightTheme, ThemeContext } from '@/core/look/theme'
import { showNoCancelModal } from '@/core/messages/showModal'
import { setting } from '@/core/setting'
import { StorageUtil } from '@/core/storage/StorageUtil'
import { GallerySection } from '@/pages/demo/GallerySection'
import { appBridge } from '@/platform/system/appBridge'
import { Box } from './Box'
import { CFastImg } from './CFastImg'
import { CImageGallery } from './CImageGallery'
import { CImagePicker } from './CImagePicker'
import { ColorSample } from './ColorSample'
import { DateSample } from './DateSample'
import { KitSamples } from './KitSamples'
import { MaskedWords } from './MaskedWords'
import { ModalDemo } from './ModalDemo'
import { OneRowsPage } from './OneRowsPage'
import { SaveImg } from './SaveImg'
import { SAMPLE_AVATAR, SAMPLE_PICTURES } from './samplePictures'

/** What the app's libraries and the phone's services can do, each in a few lines. */
export function Samples({ holdScroll }: { holdScroll: (isHeld: boolean) => void }) {
  const navigation = useNavigation()
  return (
    <>
      <GallerySection title="input" />
      <GallerySection title="modal">
        <ModalDemo />
        <TextButton title="to sheet page" size="small" color="black" onPress={() => navigation.navigate('BioSheet')} />
      </GallerySection>
      <GallerySection title="react-native-sortables">
        <OneRowsPage onDragStart={() => holdScroll(true)} onDragEnd={() => holdScroll(false)} />
      </GallerySection>
      <GallerySection title="search bar" />
      <GallerySection title="carousel">
        <View style={styles.carousel}>
          <Pager width={200}>
            {SAMPLE_PICTURES.map(picture => (
              <CFastImg key={picture} uri={picture} />
            ))}
          </Pager>
        </View>
      </GallerySection>
      <GallerySection title="expo-image">
        <CFastImg />
      </GallerySection>
      <GallerySection title="image gallery">
        <CImageGallery pictures={SAMPLE_PICTURES} />
      </GallerySection>
      <GallerySection title="datetimepicker">
        <DateSample />
      </GallerySection>
      <GallerySection title="camera-roll">
        <SaveImg />
      </GallerySection>
      <GallerySection title="video player" />
      <GallerySection title="maskedView">
        <MaskedWords />
      </GallerySection>
      <GallerySection title="lottie animation">
        <Icon type="lottie" lottieSource={bounce} style={styles.animation} />
      </GallerySection>
      <GallerySection title="expo-blur毛玻璃效果">
        <View style={styles.blurred}>
          <Image source={{ uri: SAMPLE_AVATAR }} resizeMode="cover" style={styles.picture} />
          <BlurView tint="light" intensity={50} style={styles.blur} />
        </View>
      </GallerySection>
      <GallerySection title="expo-image-picker">
        <CImagePicker />
      </GallerySection>
      <GallerySection title="react-native-reanimated">
        <Box />
      </GallerySection>
      <GallerySection title="view capture">
        {/* nothing here can make a picture of a view */}
        <View style={styles.empty} />
      </GallerySection>
      <GallerySection title="dayjs">
        <Text>当前时间：{dayjs().format('YYYY-MM-DD HH:mm:ss')} </Text>
      </GallerySection>
      <GallerySection title="expo-constants">
        <Text>
          Config.API_URL: {setting('API_URL')} Config.GOOGLE_MAPS_API_KEY:{setting('GOOGLE_MAPS_API_KEY') && '••••••'}
        </Text>
      </GallerySection>
      <GallerySection title="colorPick">
        <ColorSample />
      </GallerySection>
      <GallerySection title="system">
        <CButton title="getStorage" onPress={() => StorageUtil.get('@storage_Key')} />
        <CButton title="打开设置" onPress={() => appBridge.openNetworkSettings()} />
        <CButton title="相机权限" onPress={showCameraPermission} />
      </GallerySection>
      <ThemeSample />
      <KitSamples />
    </>
  )
}

async function showCameraPermission() {
  const { status } = await requestCameraPermissionsAsync()
  showNoCancelModal({ title: status, okText: 'OK' })
}

/** The whole app takes the theme on until another one is chosen. */
function ThemeSample() {
  const { theme, setTheme } = useContext(ThemeContext)
  return (
    <GallerySection title="theme">
      <CButton title={`darkTheme ${theme.colors.gray100}`} onPress={() => setTheme?.(darkTheme)} />
      <CButton title={`lightTheme ${theme.colors.gray100}`} onPress={() => setTheme?.(lightTheme)} />
    </GallerySection>
  )
}

function CButton({ title, onPress }: { title: string; onPress: () => void }) {
  const { theme } = useContext(ThemeContext)
  return (
    <DefaultButton style={[styles.button, { backgroundColor: theme.colors.gray100 }]} onPress={onPress}>
      <Text style={styles.buttonText}>{title}</Text>
    </DefaultButton>
  )
}

const styles = StyleSheet.create({
  carousel: { width: 200, height: 100 },
  animation: { width: 100, height: 100 },
  blurred: { width: 350, height: 200, alignItems: 'center' },
  picture: { width: 300, height: 200 },
  blur: { position: 'absolute', top: 0, bottom: 0, left: 25, right: 0 },
  empty: { width: 300, height: 200, backgroundColor: COLORS.gray7 },
  button: { width: 150, padding: 8, borderRadius: 3, alignItems: 'center' },
  // light on a light blue: only large letters can be read there
  buttonText: { fontSize: 19, fontWeight: 'bold', color: '#fff', textAlign: 'center' },
})
