import type { ReactNode } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { pickPhoto, type SearchStart } from '@/actions/visualsearch/startSearch'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { useMoveOn } from '@/components/screens/useMoveOn'
import { useAppDispatch } from '@/store/rootStore'

interface CAlbumProps {
  from: SearchStart
  style?: StyleProp<ViewStyle>
  accessibilityLabel?: string
  children: ReactNode
}

/** Whatever it holds begins a search with a picture out of the gallery. */
export function CAlbum({ from, ...button }: CAlbumProps) {
  const dispatch = useAppDispatch()
  const moveOn = useMoveOn()
  return <DefaultButton {...button} onPress={() => dispatch(pickPhoto({ from, moveOn }))} />
}
