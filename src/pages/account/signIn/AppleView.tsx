import { faApple } from '@fortawesome/free-brands-svg-icons/faApple'
import { Platform, StyleSheet, Text, View } from 'react-native'
import { appleLogAuth } from '@/actions/account/signIn'
import { Icon } from '@/components/pictures/Icon'
import { useMoveOn } from '@/components/screens/useMoveOn'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { trackClick } from '@/core/tracking/track'
import { AppleAuthButton } from '@/platform/views/AppleAuthButton'
import { useAppDispatch } from '@/store/rootStore'

/** The other way to sign in, on iOS. */
export function AppleView() {
  const moveOn = useMoveOn()
  const dispatch = useAppDispatch()
  if (Platform.OS !== 'ios') return null

  const signIn = ({ authorizationCode }: { authorizationCode: string }) => {
    trackClick(dispatch, { eventName: 'apple_sign', spmCurr: 'vavorudi.si.apple_sign' })
    void dispatch(appleLogAuth({ authorizationCode, moveOn }))
  }

  return (
    <View style={styles.block}>
      <View style={styles.rule}>
        <Text style={styles.or}>OR</Text>
      </View>
      <View>
        <AppleAuthButton callBack={signIn} cornerRadius={pt(8)} style={styles.button} />
        {/* the app's own face on the system's button, which takes the touches */}
        <View aria-hidden style={[styles.button, styles.face]}>
          <Icon type="image" source={faApple} color={COLORS.white} style={styles.mark} />
          <Text style={styles.title}>Continue with Apple</Text>
        </View>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  block: { alignItems: 'center', marginBottom: pt(100) },
  rule: {
    width: '91%',
    height: pt(1),
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: pt(46),
    backgroundColor: COLORS.gary4,
  },
  or: {
    ...FONTS.SFProText400,
    position: 'absolute',
    paddingHorizontal: pt(10),
    fontSize: pt(24),
    lineHeight: pt(28),
    color: COLORS.gray14,
    backgroundColor: COLORS.white,
  },
  button: { width: pt(686), height: pt(88) },
  face: {
    position: 'absolute',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: pt(16),
    borderRadius: pt(8),
    backgroundColor: COLORS.weightBlack,
    pointerEvents: 'none',
  },
  mark: { width: pt(40), height: pt(40) },
  title: { ...FONTS.SFProText500, fontSize: pt(28), color: COLORS.white },
})
