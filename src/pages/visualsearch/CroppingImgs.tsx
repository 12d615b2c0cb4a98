import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useCallback, useMemo, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { latestOnly } from '@/actions/latestOnly'
import { searchPhoto } from '@/actions/visualsearch/searchPhoto'
import { useMoveOn } from '@/components/screens/useMoveOn'
import { WINDOW } from '@/core/look/pt'
import { trackClick } from '@/core/tracking/track'
import { setIsStopJump } from '@/store/camera'
import { useAppDispatch } from '@/store/rootStore'
import type { ScreenProps } from '@/types/routes'
import { CCrop, type CropHandle } from './crop/CCrop'
import { CloseScan } from './crop/CloseScan'
import { CONFIRM_HEIGHT, ConfirmBar } from './crop/ConfirmBar'
import { CropHeader, ROW_HEIGHT } from './crop/CropHeader'
import type { Box } from './crop/cropBox'
import { Scan } from './crop/Scan'
import { usePhotoSize } from './crop/usePhotoSize'

/** Frames a part of a photo and searches for products that look like it. */
export function CroppingImgs({ route }: ScreenProps<'CroppingImgs'>) {
  const uri = route.params?.uri ?? ''
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const moveOn = useMoveOn()
  const { top } = useSafeAreaInsets()
  const photo = usePhotoSize(uri)
  const shown = useMemo(() => photo && fitted(photo, WINDOW.height - top - ROW_HEIGHT - CONFIRM_HEIGHT), [photo, top])
  const cropper = useRef<CropHandle>(null)
  /** The search under way; its scan lies on the box once that is cut out. */
  const [scan, setScan] = useState<{ box?: Box }>()
  const [searches] = useState(latestOnly)

  useFocusEffect(
    useCallback(
      () => () => {
        searches.stop()
        setScan(undefined)
      },
      [searches],
    ),
  )

  function confirm() {
    const crop = cropper.current
    if (!crop) return
    const signal = searches.begin()
    const started = {}
    setScan(started)
    trackClick(dispatch, { eventName: 'selitm_cfm_click', spmCurr: 'vavorudi.selitm.cfm_click' })

    const cut = async () => {
      const { box, path } = crop.cut()
      const file = await path
      setScan(current => (current === started ? { box } : current))
      return file
    }
    const end = () => signal.aborted || setScan(undefined)
    void dispatch(searchPhoto({ cut, signal, moveOn })).then(end)
  }

  function close() {
    setScan(undefined)
    dispatch(setIsStopJump(true))
    trackClick(dispatch, { eventName: 'selitm_layer_back_click', spmCurr: 'vavorudi.selitm.layer_back_click' })
  }

  function leave() {
    trackClick(dispatch, { eventName: 'selitm_btn_back_click', spmCurr: 'vavorudi.selitm.btn_back_click' })
    navigation.goBack()
  }

  return (
    <View style={styles.screen}>
      <CropHeader isHidden={!!scan} onBack={leave} />
      <View style={styles.stage}>
        {shown && (
          <View>
            <CCrop key={uri} ref={cropper} uri={uri} {...shown} />
            {scan?.box && <Scan box={scan.box} />}
          </View>
        )}
      </View>
      {scan ? <CloseScan onPress={close} /> : <ConfirmBar isReady={!!shown} onPress={confirm} />}
    </View>
  )
}

/** As wide as the window, or as high as the room between the bars. */
function fitted(photo: { width: number; height: number }, room: number) {
  const height = Math.floor((WINDOW.width / photo.width) * photo.height)
  if (height <= room) return { width: WINDOW.width, height: Math.max(1, height) }
  return { width: (room * photo.width) / photo.height, height: room }
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: '#000000' },
  stage: { flex: 1, alignItems: 'center', justifyContent: 'center', marginBottom: CONFIRM_HEIGHT },
})
