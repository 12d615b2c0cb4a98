import { useNavigation } from '@react-navigation/native'
import ArrowLeft from 'lucide-react-native/icons/arrow-left'
import ImageUp from 'lucide-react-native/icons/image-up'
import SwitchCamera from 'lucide-react-native/icons/switch-camera'
import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { IconButton } from '@/components/buttons/IconButton'
import { LayerView } from '@/components/overlays/LayerView'
import { Vector } from '@/components/pictures/Vector'
import { useInFront } from '@/components/screens/useInFront'
import { CAlbum } from '@/components/visualsearch/CAlbum'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { trackClick } from '@/core/tracking/track'
import { CameraView } from '@/platform/views/CameraView'
import type { CameraHandle } from '@/platform/views/CameraView.types'
import { useAppDispatch } from '@/store/rootStore'
import { CameraTips } from './CameraTips'
import { CaptureButton } from './CaptureButton'
import { useTips } from './useTips'

/** The camera that a search by picture can begin with. */
export function CCamera() {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const isInFront = useInFront()
  const tips = useTips()
  const camera = useRef<CameraHandle>(null)
  const [position, setPosition] = useState<'back' | 'front'>('back')
  const [isReady, setIsReady] = useState(false)
  if (isReady && !isInFront) setIsReady(false)

  function leave() {
    trackClick(dispatch, { eventName: 'tkph_btn_back_click', spmCurr: 'vavorudi.tkph.btn_back_click' })
    navigation.goBack()
  }

  return (
    <View style={styles.screen}>
      {isInFront && (
        <CameraView ref={camera} position={position} onReady={() => setIsReady(true)} style={StyleSheet.absoluteFill} />
      )}
      <LayerView covered={tips.isShown}>
        <IconButton
          accessibilityLabel="Back"
          type="image"
          source={ArrowLeft}
          color={COLORS.white}
          style={styles.back}
          iconStyle={styles.icon}
          onPress={leave}
        />
        <View style={styles.bar}>
          <CAlbum from="cameraPage" accessibilityLabel="Upload an image">
            <Vector icon={ImageUp} size={pt(48)} color={COLORS.white} />
          </CAlbum>
          <CaptureButton camera={camera} enabled={isReady} />
          <IconButton
            accessibilityLabel="Switch camera"
            type="image"
            source={SwitchCamera}
            color={COLORS.white}
            style={styles.small}
            onPress={() => setPosition(position === 'back' ? 'front' : 'back')}
          />
        </View>
      </LayerView>
      {tips.isShown && (
        <LayerView modal covered={false}>
          <CameraTips onConfirm={tips.confirm} />
        </LayerView>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: '#000000' },
  back: {
    position: 'absolute',
    top: pt(100),
    left: pt(32),
    width: pt(64),
    height: pt(64),
    borderRadius: pt(32),
    backgroundColor: 'rgba(0, 0, 0, 0.4)',
  },
  icon: { width: pt(40), height: pt(40) },
  bar: {
    position: 'absolute',
    right: 0,
    bottom: 0,
    left: 0,
    height: pt(240),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: pt(128),
    backgroundColor: 'rgba(0, 0, 0, 0.5)',
  },
  small: { width: pt(48), height: pt(48), backgroundColor: 'transparent' },
})
