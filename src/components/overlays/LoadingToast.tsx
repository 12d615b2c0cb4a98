import type { StyleProp, ViewStyle } from 'react-native'
import { useInFront } from '@/components/screens/useInFront'
import { useAppSelector } from '@/store/rootStore'
import { LoadingLayer } from './LoadingLayer'
import { Overlay } from './Overlay'

interface LoadingToastProps {
  /** Follows `visible` instead of the app's loading flag. */
  modal?: boolean
  visible?: boolean
  style?: StyleProp<ViewStyle>
}

/** A layer over the whole screen that takes every touch while something loads. */
export function LoadingToast({ modal, visible, style }: LoadingToastProps) {
  const isInFront = useInFront()
  const isLoading = useAppSelector(state => state.loading.loadingVisible)
  if (!isInFront || !(modal ? visible : isLoading)) return null

  return (
    <Overlay modal>
      <LoadingLayer style={style} />
    </Overlay>
  )
}
