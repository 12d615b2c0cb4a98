import { useEffect } from 'react'
import { StyleSheet, Text } from 'react-native'
import { reSendEmail } from '@/actions/account/emailLinks'
import { signInAfterReset } from '@/actions/account/signIn'
import { useMoveOn } from '@/components/screens/useMoveOn'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { trackClick, trackPageLoad } from '@/core/tracking/track'
import { useAppDispatch } from '@/store/rootStore'
import type { ScreenProps } from '@/types/routes'
import { AccountPage } from './AccountPage'
import { HeadView } from './HeadView'
import { linkStatusPages } from './linkStatusPages'
import { MainButton } from './MainButton'
import { TitleView } from './TitleView'

/** Tells where a mailed link or a mail stands, and offers the next step. */
export function StatusPage({ navigation, route }: ScreenProps<'StatusPage'>) {
  const moveOn = useMoveOn()
  const dispatch = useAppDispatch()
  const { type, token = '', redirectUri = '', result } = route.params ?? {}
  const page = type === undefined ? undefined : linkStatusPages[type]

  useEffect(() => {
    if (page?.onLoad) trackPageLoad(dispatch, page.onLoad)
  }, [page, dispatch])

  if (type === undefined || !page) return null

  const goSignIn = () => navigation.popTo('SignIn')

  const resend = () => dispatch(reSendEmail({ token, redirectUri, type, moveOn }))

  const signIn = async () => {
    const isSignedIn = await dispatch(signInAfterReset({ result, moveOn })).unwrap()
    if (!isSignedIn) goSignIn()
  }

  const press = () => {
    if (page.onClick) trackClick(dispatch, page.onClick)
    void { mail: resend, account: signIn, signIn: goSignIn }[page.leadsTo]()
  }

  return (
    <AccountPage head={!page.btn && <HeadView type="LEFT" onPress={goSignIn} />}>
      <TitleView title={page.heading} />
      <Text style={styles.title}>{page.title}</Text>
      <Text style={styles.des}>{page.des}</Text>
      {page.btn && <MainButton title={page.btn} onPress={press} />}
    </AccountPage>
  )
}

const styles = StyleSheet.create({
  title: {
    ...FONTS.SFProText500,
    marginHorizontal: pt(32),
    marginBottom: pt(24),
    textAlign: 'center',
    fontSize: pt(36),
    lineHeight: pt(44),
    color: COLORS.weightBlack,
  },
  des: {
    ...FONTS.SFProText300,
    marginHorizontal: pt(32),
    marginBottom: pt(64),
    textAlign: 'center',
    fontSize: pt(26),
    lineHeight: pt(34),
    color: COLORS.weightBlack,
  },
})
