import { useNavigation } from '@react-navigation/native'
import ChevronLeft from 'lucide-react-native/icons/chevron-left'
import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { IconButton } from '@/components/buttons/IconButton'
import { pt } from '@/core/look/pt'
import { COLORS, SIZES } from '@/core/look/styles'
import { Banner } from '@/pages/fission/pictures/Banner'
import { useAppSelector } from '@/store/rootStore'
import { RUNTIME_STATUS } from '@/types/referralCodes'
import { Card } from './Card'
import { ClosedInfo } from './ClosedInfo'
import { Countdown } from './Countdown'

/** The banner with the rewards on its edge. Below it stand the children while the campaign runs, else how it stands. */
export function PageTop({ children }: { children: ReactNode }) {
  const runtimeStatus = useAppSelector(state => state.fission.runtimeStatus)
  const isRunning = runtimeStatus === RUNTIME_STATUS.RUNNING
  return (
    <View style={!isRunning && styles.wholeWindow}>
      <Header />
      <View style={styles.panel} />
      <Card />
      {isRunning && children}
      {runtimeStatus === RUNTIME_STATUS.WILL_START && <Countdown />}
      {runtimeStatus === RUNTIME_STATUS.HAS_FINISHED && <ClosedInfo />}
    </View>
  )
}

function Header() {
  const navigation = useNavigation()
  const { top } = useSafeAreaInsets()
  return (
    <View style={styles.banner}>
      <Banner />
      <IconButton
        accessibilityLabel="Back"
        type="image"
        source={ChevronLeft}
        color={COLORS.white}
        onPress={() => navigation.goBack()}
        style={[styles.back, { top: Math.max(pt(64), top + pt(16)) }]}
      />
    </View>
  )
}

const styles = StyleSheet.create({
  wholeWindow: { minHeight: SIZES.height },
  banner: { position: 'absolute', top: 0, width: '100%', height: pt(610) },
  back: { position: 'absolute', left: pt(32), width: pt(40), height: pt(40), backgroundColor: 'transparent' },
  panel: {
    position: 'absolute',
    top: pt(492),
    bottom: 0,
    width: '100%',
    borderTopLeftRadius: pt(12),
    borderTopRightRadius: pt(12),
    backgroundColor: COLORS.accountBack,
  },
})
