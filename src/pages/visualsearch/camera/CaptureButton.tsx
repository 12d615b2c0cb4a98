import { type RefObject, useRef } from 'react'
import { StyleSheet, View } from 'react-native'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { useMoveOn } from '@/components/screens/useMoveOn'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import { trackClick } from '@/core/tracking/track'
import type { CameraHandle } from '@/platform/views/CameraView.types'
import { useAppDispatch } from '@/store/rootStore'

interface CaptureButtonProps {
  camera: RefObject<CameraHandle | null>
  enabled: boolean
}

/** Takes a photo and goes on to cut it. */
export function CaptureButton({ camera, enabled }: CaptureButtonProps) {
  const dispatch = useAppDispatch()
  const moveOn = useMoveOn()
  const isTaking = useRef(false)

  async function capture() {
    if (!camera.current || isTaking.current) return
    isTaking.current = true
    trackClick(dispatch, { eventName: 'tkph_btn_search_click', spmCurr: 'vavorudi.tkph.btn_search_click' })
    try {
      const uri = await camera.current.takePhoto()
      moveOn(screen => screen.navigate('CroppingImgs', { uri }))
    } catch {
      // The camera is still there for another try.
    } finally {
      isTaking.current = false
    }
  }

  return (
    <DefaultButton
      accessibilityLabel="Take a photo"
      disabled={!enabled}
      style={styles.ring}
      onPress={() => void capture()}
    >
      <View style={styles.circle} />
    </DefaultButton>
  )
}

const styles = StyleSheet.create({
  ring: {
    width: pt(120),
    height: pt(120),
    borderRadius: pt(60),
    borderWidth: pt(6),
    borderColor: COLORS.white,
    alignItems: 'center',
    justifyContent: 'center',
  },
  circle: { width: pt(94), height: pt(94), borderRadius: pt(47), backgroundColor: COLORS.white },
})
