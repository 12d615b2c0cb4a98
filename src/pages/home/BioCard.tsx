import { useNavigation } from '@react-navigation/native'
import Gift from 'lucide-react-native/icons/gift'
import Plus from 'lucide-react-native/icons/plus'
import { StyleSheet, Text, View } from 'react-native'
import { ImageButton } from '@/components/buttons/ImageButton'
import { TextButton } from '@/components/buttons/TextButton'
import { Vector } from '@/components/pictures/Vector'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { usePageClick } from '@/core/tracking/usePageClick'
import { setNeedFirstPop } from '@/store/activityPop'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { isSignedIn } from '@/store/userInfo'
import { RUNTIME_STATUS } from '@/types/referralCodes'
import { BioBanner, bannerTexts } from './BioBanner'
import { ComingPage, MyPage } from './MyPage'

/** The creator's page, or the way to one. */
export function BioCard() {
  const hasAccount = useAppSelector(state => isSignedIn(state.userInfo.loginStatus))
  const hasPage = useAppSelector(state => Boolean(state.editor.myTemplateData.data?.length))
  const isKnown = useAppSelector(state => state.editor.myTemplateDataDone)
  const hasOffer = useAppSelector(state => state.activityPop.runtimeStatus === RUNTIME_STATUS.RUNNING)

  if (!hasAccount) return hasOffer ? <SignUpOffer /> : <LogIn />
  if (hasPage) return <MyPage />
  return isKnown ? <CreatePage /> : <ComingPage />
}

function SignUpOffer() {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()

  const signUp = () => {
    dispatch(setNeedFirstPop(false))
    navigation.navigate('SignIn')
  }

  return (
    <BioBanner label="$30 for new user" onPress={signUp}>
      <View style={bannerTexts.told}>
        <Vector icon={Gift} size={pt(88)} color={COLORS.white} />
        <View style={bannerTexts.column}>
          <Text style={styles.reward}>$30</Text>
          <Text style={bannerTexts.description}>for new user</Text>
        </View>
      </View>
      <TextButton title="Sign Up" color="light" onPress={signUp} style={styles.signUp} />
    </BioBanner>
  )
}

function LogIn() {
  const navigation = useNavigation()
  const click = usePageClick('homepage')

  const logIn = () => {
    click('homepage_logintomybio_click', 'my_tpls')
    navigation.navigate('SignIn')
  }

  return (
    <BioBanner label="Log in to check my bio" onPress={logIn}>
      <View style={bannerTexts.told}>
        <Text aria-hidden style={styles.invitation}>
          LOG IN TO CHECK MY BIO 💃
        </Text>
      </View>
    </BioBanner>
  )
}

function CreatePage() {
  const navigation = useNavigation()
  const click = usePageClick('homepage')
  const openBio = () => navigation.navigate('TabNavigation', { screen: 'BIO' })

  const create = () => {
    click('homepage_ctmybio_click', 'my_tpls')
    openBio()
  }

  return (
    <BioBanner label="My bio" onPress={openBio}>
      <View style={styles.centred}>
        <ImageButton
          source={Plus}
          color="light"
          onPress={create}
          accessibilityLabel="Create my BIO"
          style={styles.add}
          iconStyle={styles.addIcon}
        />
        <View style={bannerTexts.told}>
          <Text style={styles.invitation}>CREATE MY BIO</Text>
        </View>
      </View>
    </BioBanner>
  )
}

const styles = StyleSheet.create({
  centred: { flex: 1, alignItems: 'center', gap: pt(20), pointerEvents: 'box-none' },
  invitation: {
    ...FONTS.SFProText600,
    fontSize: pt(30),
    lineHeight: pt(40),
    color: COLORS.white,
  },
  reward: { ...FONTS.SFProText700, fontSize: pt(52), lineHeight: pt(62), color: COLORS.white },
  signUp: { width: pt(145), height: pt(64), borderWidth: 0 },
  add: { width: pt(64), height: pt(64), borderRadius: pt(32), borderWidth: 0 },
  addIcon: { width: pt(40), height: pt(40) },
})
