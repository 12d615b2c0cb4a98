import Heart from 'lucide-react-native/icons/heart'
import { useState } from 'react'
import { StyleSheet } from 'react-native'
import saved from '@/assets/animations/saved.json'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { Icon } from '@/components/pictures/Icon'
import { useMoveOn } from '@/components/screens/useMoveOn'
import { useSignInFirst } from '@/components/screens/useSignInFirst'
import { showDragFeedback } from '@/core/haptics'
import { pt } from '@/core/look/pt'
import { COLORS } from '@/core/look/styles'
import type { OpenedProduct } from '@/store/kelpaStore'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { isSignedIn } from '@/store/userInfo'
import { waysFrom } from './origins'
import { reportPress } from './reportPress'

const PLAYED_FOR = 1000

/** The heart of a product's page. */
export function SaveButton({ item, from }: Pick<OpenedProduct, 'item' | 'from'>) {
  const moveOn = useMoveOn()
  const dispatch = useAppDispatch()
  const hasAccount = useAppSelector(state => isSignedIn(state.userInfo.loginStatus))
  const [isPlaying, setIsPlaying] = useState(false)
  const key = item.sku.skuProductId
  const turnHeart = () => void dispatch(waysFrom(from).heart({ key }))
  const signIn = useSignInFirst(turnHeart)

  function press() {
    dispatch(reportPress('saved', key))
    void showDragFeedback()
    if (hasAccount) turnHeart()
    if (item.isCollect) return

    setIsPlaying(true)
    setTimeout(() => {
      setIsPlaying(false)
      if (!hasAccount) moveOn(() => signIn())
    }, PLAYED_FOR)
  }

  if (isPlaying) return <Icon type="lottie" lottieSource={saved} style={styles.icon} />
  return (
    <DefaultButton
      accessibilityLabel={`${item.isCollect ? 'Unsave' : 'Save'} ${item.sku.title}`}
      hitSlop={15}
      style={styles.icon}
      onPress={press}
    >
      <Heart
        size={pt(48)}
        color={COLORS.weightBlack}
        fill={item.isCollect ? COLORS.weightBlack : 'none'}
        strokeWidth={1.75}
      />
    </DefaultButton>
  )
}

const styles = StyleSheet.create({ icon: { width: pt(48), height: pt(48) } })
