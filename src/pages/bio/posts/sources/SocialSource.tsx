import { useNavigation } from '@react-navigation/native'
import ArrowLeftRight from 'lucide-react-native/icons/arrow-left-right'
import { StyleSheet, Text, View } from 'react-native'
import { setNewGuidData } from '@/actions/app/guide'
import { IconButton } from '@/components/buttons/IconButton'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { showModal } from '@/core/messages/showModal'
import { trackAlert, trackClick } from '@/core/tracking/track'
import { appBridge } from '@/platform/system/appBridge'
import { setCurrentSelectPostPosition } from '@/store/editorPosition'
import { type RootState, useAppDispatch, useAppSelector } from '@/store/rootStore'
import { SourceButton } from './SourceButton'

const PLATFORMS = {
  Instagram: {
    position: 'IG',
    event: 'instagram_fun',
    add: { title: 'Instagram Account', desc: 'Please log in to your Instagram to add posts.' },
  },
  Tiktok: {
    position: 'TT',
    event: 'tiktok_fun',
    add: { title: 'Tiktok Account', desc: 'Please log in to your Tiktok to add posts.' },
  },
} as const
const SWITCH = { title: 'Switch Instagram Account', desc: 'Log in to another Instagram account to add posts.' }

/** The connected account; none when it has to be connected first. */
const accountOn = (platform: keyof typeof PLATFORMS) => (state: RootState) => {
  const { userInfoData, TTInfoData } = state.userInfo
  if (platform === 'Instagram') return userInfoData.data?.instagramUserName || undefined
  // Just after a login the record may not tell the name yet.
  const isFresh = (TTInfoData.expired ?? 0) > Date.now()
  return userInfoData.data?.tiktokUserName || (isFresh ? '' : undefined)
}

interface SocialSourceProps {
  platform: keyof typeof PLATFORMS
  /** Before another screen or an alert comes up. */
  onClose: () => void
}

export function SocialSource({ platform, onClose }: SocialSourceProps) {
  const dispatch = useAppDispatch()
  const navigation = useNavigation()
  const account = useAppSelector(accountOn(platform))
  const { position, event, add } = PLATFORMS[platform]

  const logIn = () =>
    platform === 'Instagram'
      ? navigation.navigate('Instagram', { navigateName: 'CollectPicture' })
      : appBridge.callTTAuthorizedLogin()

  function askToLogIn(texts: { title: string; desc: string }) {
    setNewGuidData(position)
    onClose()
    trackAlert(dispatch, { eventName: 'edit_layer', spmCurr: 'vavorudi.bioedit.alert' }, texts)
    const answer = (confirm: string) => {
      if (platform !== 'Instagram') return
      trackClick(dispatch, {
        eventName: 'edit_layer_btn',
        spmCurr: 'vavorudi.bioedit.alert_btn',
        eventData: { confirm },
      })
    }
    showModal({
      ...texts,
      cancelText: 'Nope',
      onCancel: () => answer('Nope'),
      okText: 'Sure',
      onOk: () => {
        answer('Sure')
        logIn()
      },
      cancelableOptions: { cancelable: true },
    })
  }

  if (account === undefined) {
    const addAccount = () => {
      trackClick(dispatch, { eventName: 'post_way_click', spmCurr: `vavorudi.bioedit.post_way_det.${event}` })
      askToLogIn(add)
    }
    return <SourceButton title="Add account" onPress={addAccount} />
  }

  const switchAccount = () => {
    trackClick(dispatch, { eventName: 'post_way_switch', spmCurr: 'vavorudi.bioedit.switch_btn' })
    askToLogIn(SWITCH)
  }
  const choosePosts = () => {
    setNewGuidData(position)
    onClose()
    dispatch(setCurrentSelectPostPosition(position))
    navigation.navigate('CollectPicture')
  }
  return (
    <>
      <View style={styles.account}>
        <Text numberOfLines={1} style={styles.name}>
          {account}
        </Text>
        {platform === 'Instagram' && (
          <IconButton
            accessibilityLabel="Switch account"
            type="image"
            source={ArrowLeftRight}
            color={COLORS.weightBlack}
            style={styles.switch}
            onPress={switchAccount}
          />
        )}
      </View>
      <SourceButton title="Choose posts" onPress={choosePosts} />
    </>
  )
}

const styles = StyleSheet.create({
  account: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    justifyContent: 'space-between',
    alignItems: 'center',
    gap: pt(24),
    paddingBottom: pt(32),
  },
  name: { ...FONTS.SFProText600, flexShrink: 1, fontSize: pt(30), color: COLORS.weightBlack },
  switch: { width: pt(40), height: pt(40) },
})
