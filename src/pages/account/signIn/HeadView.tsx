import { useNavigation } from '@react-navigation/native'
import ChevronLeft from 'lucide-react-native/icons/chevron-left'
import X from 'lucide-react-native/icons/x'
import { StyleSheet, View } from 'react-native'
import { IconButton } from '@/components/buttons/IconButton'
import { ScreenTitle } from '@/components/header/ScreenTitle'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { openTab } from '@/core/openTab'
import { trackClick } from '@/core/tracking/track'
import { useAppDispatch } from '@/store/rootStore'

interface HeadViewProps {
  /** A back arrow on the left, or a cross on the right. */
  type?: 'LEFT' | 'RIGHT'
  tile?: string
  /** In place of leaving the screen. */
  onPress?: () => void
}

/** The top bar of the account screens. */
export function HeadView({ type = 'RIGHT', tile, onPress }: HeadViewProps) {
  const leave = useLeave()
  const isBack = type === 'LEFT'
  const button = (
    <IconButton
      type="image"
      source={isBack ? ChevronLeft : X}
      from="navigation"
      accessibilityLabel={isBack ? 'Back' : 'Close'}
      style={styles.icon}
      onPress={onPress ?? leave}
    />
  )
  return (
    <View style={styles.bar}>
      <View style={styles.icon}>{isBack && button}</View>
      <ScreenTitle text={tile} numberOfLines={1} style={styles.title} />
      <View style={styles.icon}>{!isBack && button}</View>
    </View>
  )
}

function useLeave() {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()

  return () => {
    trackClick(dispatch, { eventName: 'sign_in_close', spmCurr: 'vavorudi.si.closed' })
    // Screens for accounts alone then lead on to Home.
    if (navigation.canGoBack()) navigation.goBack()
    else openTab(navigation, 'Home')
  }
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: pt(88), // as all headers, so that the arrow of a loading layer covers this one
    paddingHorizontal: pt(32),
  },
  icon: { width: pt(40), height: pt(40) },
  title: {
    ...FONTS.Futura500,
    marginHorizontal: pt(16),
    fontSize: pt(36),
    lineHeight: pt(48),
    color: COLORS.weightBlack,
  },
})
