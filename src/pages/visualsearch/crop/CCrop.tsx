import { memo, type Ref, useCallback, useImperativeHandle } from 'react'
import { View } from 'react-native'
import { GestureDetector } from 'react-native-gesture-handler'
import { trackClick } from '@/core/tracking/track'
import { cutPicture } from '@/platform/media/cutPicture'
import { CachedImage } from '@/platform/views/CachedImage'
import { useAppDispatch } from '@/store/rootStore'
import { CropFrame } from './CropFrame'
import type { Box } from './cropBox'
import { useCropBox } from './useCropBox'

export interface CropHandle {
  /** Writes what lies in the box into a file. */
  cut: () => { box: Box; path: Promise<string> }
}

interface CCropProps {
  ref?: Ref<CropHandle>
  uri: string
  /** In which the photo is shown. Another photo needs another `key`. */
  width: number
  height: number
}

/** A photo with a box to frame a part of it. */
export const CCrop = memo(function CCrop({ ref, uri, width, height }: CCropProps) {
  const dispatch = useAppDispatch()
  // Not before the finger has gone: writing it down would be felt.
  const reportDrag = useCallback(
    () =>
      trackClick(dispatch, {
        eventName: 'selitm_camviewfinder_click',
        spmCurr: 'vavorudi.selitm.camviewfinder_click',
      }),
    [dispatch],
  )
  const { box, shift, drag } = useCropBox({ width, height }, reportDrag)

  useImperativeHandle(ref, () => ({
    cut() {
      const framed = box.get()
      const size = { width: framed.right - framed.left, height: framed.bottom - framed.top }
      const part = {
        x: framed.left / width,
        y: framed.top / height,
        width: size.width / width,
        height: size.height / height,
      }
      return { box: framed, path: cutPicture(uri, part, Math.max(size.width, size.height)) }
    },
  }))

  return (
    <GestureDetector gesture={drag} touchAction="none">
      <View collapsable={false} style={{ width, height }}>
        <CachedImage source={{ uri }} fit="fill" priority="high" style={{ width, height }} />
        <CropFrame box={box} shift={shift} width={width} height={height} />
      </View>
    </GestureDetector>
  )
})
