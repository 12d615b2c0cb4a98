import { useNavigation } from '@react-navigation/native'
import { StyleSheet, Text, View } from 'react-native'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { appBridge } from '@/platform/system/appBridge'
import { useAppSelector } from '@/store/rootStore'
import { ConnectionTile } from './ConnectionTile'
import { SmileyIcon } from './SmileyIcon'

/** The creator's accounts on other platforms. */
export function ConnectModule() {
  const navigation = useNavigation()
  const instagramUserName = useAppSelector(state => state.userInfo.userInfoData.data?.instagramUserName)
  const tiktokUserName = useAppSelector(state => state.userInfo.userInfoData.data?.tiktokUserName)

  return (
    <View style={styles.module}>
      <View style={styles.intro}>
        <Text style={styles.text}>Connect your social media platforms to access more data.</Text>
        <SmileyIcon size={pt(32)} />
      </View>
      <View style={styles.tiles}>
        <ConnectionTile
          type="Instagram"
          event="ins"
          userName={instagramUserName}
          onConnect={() => navigation.navigate('Instagram', { navigateName: 'Account' })}
        />
        <ConnectionTile
          type="Tiktok"
          event="tik"
          userName={tiktokUserName}
          // Home takes in the phone's answer.
          onConnect={appBridge.callTTAuthorizedLogin}
        />
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  // over the lines of the section, which these pieces don't need
  module: { backgroundColor: COLORS.accountBack },
  intro: {
    minHeight: pt(88),
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: pt(16),
    paddingHorizontal: pt(24),
    backgroundColor: COLORS.white,
  },
  text: { ...FONTS.SFProText400, flexShrink: 1, fontSize: pt(24), lineHeight: pt(32), color: COLORS.gray14 },
  tiles: { flexDirection: 'row', justifyContent: 'space-between', paddingTop: pt(16) },
})
