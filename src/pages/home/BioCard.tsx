import { useNavigation } from '@react-navigation/native'
import Gift from 'lucide-react-native/icons/gift'
import Pencil from 'lucide-react-native/icons/pencil'
import Plus from 'lucide-react-native/icons/plus'
import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { DefaultAvatar } from '@/components/DefaultAvatar'
import { DefaultButton } from '@/components/DefaultButton'
import { Image } from '@/components/Image'
import { ImageButton } from '@/components/ImageButton'
import { ImageTextButton } from '@/components/ImageTextButton'
import { TextButton } from '@/components/TextButton'
import { Vector } from '@/components/Vector'
import { pt } from '@/core/pt'
import { COLORS, FONTS } from '@/core/styles'
import { trackClick } from '@/core/track'
import { setNeedFirstPop } from '@/store/activityPop'
import { setSkeletonModuleType } from '@/store/editor'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { isSignedIn } from '@/store/userInfo'
import { resizeImageUrl } from '@/utils/resizeImageUrl'
import { getInfoData } from '@/utils/template/blockAccessors'
import { isDefaultAvatar } from '@/utils/template/defaultPictures'
import { BioBanner } from './BioBanner'

const ACTIVITY_RUNS = 1

/** The creator's page, or the way to one. */
export function BioCard() {
  const hasAccount = useAppSelector(state => isSignedIn(state.userInfo.loginStatus))
  const hasPage = useAppSelector(state => Boolean(state.editor.myTemplateData.data?.length))
  const mayHavePage = useAppSelector(state => !state.editor.myTemplateDataDone)
  const hasOffer = useAppSelector(state => state.activityPop.runtimeStatus === ACTIVITY_RUNS)

  if (!hasAccount) return hasOffer ? <SignUpOffer /> : <LogIn />
  if (hasPage) return <MyPage />
  return mayHavePage ? <Greeting /> : <CreatePage />
}

/** Sends the card's clicks, which all name the open page. */
function usePageClick() {
  const dispatch = useAppDispatch()
  const page = useAppSelector(state => state.editor.myTemplateDetail.data)
  return (eventName: string, element: string) =>
    trackClick(dispatch, {
      eventName,
      spmCurr: `vavorudi.homepage.${element}`,
      eventData: { template_id: page?.parentId, bio_template_id: page?.id },
    })
}

function SignUpOffer() {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()

  const signUp = () => {
    dispatch(setNeedFirstPop(false))
    navigation.navigate('SignIn')
  }

  return (
    <Banner
      label="$30 for new user"
      onPress={signUp}
      button={<TextButton title="Sign Up" color="light" onPress={signUp} style={styles.signUp} />}
    >
      <Vector icon={Gift} size={pt(88)} color={COLORS.white} />
      <View style={styles.texts}>
        <Text style={styles.reward}>$30</Text>
        <Text style={styles.description}>for new user</Text>
      </View>
    </Banner>
  )
}

function LogIn() {
  const navigation = useNavigation()
  const click = usePageClick()

  const logIn = () => {
    click('homepage_logintomybio_click', 'my_tpls')
    navigation.navigate('SignIn')
  }

  return (
    <Banner label="Log in to check my bio" onPress={logIn}>
      <Text style={styles.invitation}>Log in to check my bio 💃</Text>
    </Banner>
  )
}

/** Until the creator's pages have come for the first time. */
function Greeting() {
  const navigation = useNavigation()
  const user = useAppSelector(state => state.userInfo.userInfoData.data)
  return (
    <Banner label="My bio" onPress={() => navigation.navigate('TabNavigation', { screen: 'BIO' })}>
      <Text style={styles.invitation}>{user?.firstName || user?.name}👋</Text>
    </Banner>
  )
}

function CreatePage() {
  const navigation = useNavigation()
  const click = usePageClick()
  const openBio = () => navigation.navigate('TabNavigation', { screen: 'BIO' })

  const create = () => {
    click('homepage_ctmybio_click', 'my_tpls')
    openBio()
  }

  return (
    <Banner label="My bio" onPress={openBio}>
      <ImageButton
        source={Plus}
        color="light"
        onPress={create}
        accessibilityLabel="Create my BIO"
        style={styles.add}
        iconStyle={styles.addIcon}
      />
      <Text style={styles.invitation}>Create my BIO</Text>
    </Banner>
  )
}

function MyPage() {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const click = usePageClick()
  const page = useAppSelector(state => state.editor.myTemplateDetail.data)
  const user = useAppSelector(state => state.userInfo.userInfoData.data)

  const { title, desc, avatar } = getInfoData(page?.parentId, page?.templateOptions)
  const name = title?.props?.title || user?.firstName || user?.name || ''
  const description = desc?.props?.title
  const address = avatar?.props?.src

  const openEditor = () => {
    click('homepage_my_publish_tpl', 'my_publish_tpl')
    if (page) dispatch(setSkeletonModuleType(page.parentId))
    navigation.navigate('BioEdit', { id: page?.id })
  }

  return (
    <Banner
      label="My page"
      onPress={openEditor}
      button={
        <ImageTextButton
          title="Edit Bio"
          source={Pencil}
          color="light"
          onPress={openEditor}
          style={styles.edit}
          iconStyle={styles.editIcon}
          textStyle={styles.editText}
        />
      }
    >
      {isDefaultAvatar(address) ? (
        <DefaultAvatar style={styles.avatar} />
      ) : (
        <Image source={{ uri: resizeImageUrl(address, 98) }} resizeMode="cover" style={styles.avatar} />
      )}
      <View style={styles.texts}>
        <Text numberOfLines={1} style={styles.name}>
          {name}👋
        </Text>
        {Boolean(description) && (
          <Text numberOfLines={1} style={styles.description}>
            {description}
          </Text>
        )}
      </View>
    </Banner>
  )
}

interface BannerProps {
  /** What a press anywhere on the banner opens. */
  label: string
  onPress: () => void
  /** At the right end; without one the content stands in the middle. */
  button?: ReactNode
  children: ReactNode
}

function Banner({ label, onPress, button, children }: BannerProps) {
  return (
    <View style={styles.banner}>
      <BioBanner />
      <DefaultButton onPress={onPress} accessibilityLabel={label} style={StyleSheet.absoluteFill} />
      <View style={[styles.content, !button && styles.centred]}>
        {children}
        {button}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  banner: {
    width: pt(686),
    height: pt(222),
    marginTop: pt(32),
    alignSelf: 'center',
    borderRadius: pt(16),
    overflow: 'hidden',
  },
  // Presses that hit no button go to the banner behind.
  content: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: pt(32),
    gap: pt(20),
    pointerEvents: 'box-none',
  },
  centred: { flexDirection: 'column', justifyContent: 'center' },
  texts: { flex: 1, pointerEvents: 'none' },
  invitation: {
    ...FONTS.SFProText600,
    fontSize: pt(30),
    lineHeight: pt(40),
    color: COLORS.white,
    textTransform: 'uppercase',
    pointerEvents: 'none',
  },
  reward: { ...FONTS.SFProText700, fontSize: pt(52), lineHeight: pt(62), color: COLORS.white },
  name: { ...FONTS.SFProText600, fontSize: pt(34), lineHeight: pt(44), color: COLORS.white },
  description: { ...FONTS.SFProText400, fontSize: pt(24), lineHeight: pt(34), color: COLORS.white },
  avatar: { width: pt(98), height: pt(98), borderRadius: pt(49), backgroundColor: 'rgba(255, 255, 255, 0.2)' },
  signUp: { width: pt(145), height: pt(64), borderWidth: 0 },
  add: { width: pt(64), height: pt(64), borderRadius: pt(32), borderWidth: 0 },
  addIcon: { width: pt(40), height: pt(40) },
  edit: { width: pt(186), height: pt(64), borderWidth: 0 },
  editIcon: { width: pt(28), height: pt(28), marginRight: pt(8) },
  editText: { ...FONTS.SFProText500, fontSize: pt(26), lineHeight: pt(36) },
})
