import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { takePhoto } from '@/actions/visualsearch/startSearch'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { useMoveOn } from '@/components/screens/useMoveOn'
import { useAppDispatch } from '@/store/rootStore'

interface CCameraButtonProps {
  from: 'homePage' | 'coverPage'
  style?: StyleProp<ViewStyle>
  children: ReactNode
}

/** Whatever it holds begins a search with a photo that is taken now. */
export function CCameraButton({ from, ...button }: CCameraButtonProps) {
  const dispatch = useAppDispatch()
  const moveOn = useMoveOn()
  return <DefaultButton {...button} onPress={() => dispatch(takePhoto({ from, moveOn }))} />
}
