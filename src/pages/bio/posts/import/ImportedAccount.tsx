import { StyleSheet, Text, View } from 'react-native'
import { PlatformIcon } from '@/components/pictures/PlatformIcon'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { useAppSelector } from '@/store/rootStore'

/** Whose media they are. */
export function ImportedAccount() {
  const isInstagram = useAppSelector(state => state.editorPosition.currentSelectPostPosition === 'IG')
  const user = useAppSelector(state => state.userInfo.userInfoData.data)
  return (
    <View style={styles.row}>
      <PlatformIcon name={isInstagram ? 'Instagram' : 'TikTok'} size={pt(40)} />
      <Text numberOfLines={1} style={styles.name}>
        {isInstagram ? user?.instagramUserName : user?.tiktokUserName}
      </Text>
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: pt(12), paddingHorizontal: pt(32), paddingVertical: pt(20) },
  name: { flexShrink: 1, ...FONTS.SFProText600, fontSize: pt(28), color: COLORS.weightBlack },
})
