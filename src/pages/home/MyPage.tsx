import { useNavigation } from '@react-navigation/native'
import Pencil from 'lucide-react-native/icons/pencil'
import { StyleSheet, Text, View } from 'react-native'
import { ImageTextButton } from '@/components/buttons/ImageTextButton'
import { DefaultAvatar } from '@/components/pictures/DefaultAvatar'
import { Image } from '@/components/pictures/Image'
import { pt } from '@/core/look/pt'
import { FONTS } from '@/core/look/styles'
import { usePageClick } from '@/core/tracking/usePageClick'
import { setSkeletonModuleType } from '@/store/editor'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { resizeImageUrl } from '@/utils/resizeImageUrl'
import { getInfoData } from '@/utils/template/blockAccessors'
import { isDefaultAvatar } from '@/utils/template/defaultPictures'
import { BioBanner, bannerTexts } from './BioBanner'

/** Whose page it is, and the way into its editor. */
export function MyPage() {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const click = usePageClick('homepage')
  const page = useAppSelector(state => state.editor.myTemplateDetail.data)
  const { title, desc, avatar } = getInfoData(page?.parentId, page?.templateOptions)

  const openEditor = () => {
    click('homepage_my_publish_tpl', 'my_publish_tpl')
    if (page) dispatch(setSkeletonModuleType(page.parentId))
    navigation.navigate('BioEdit', { id: page?.id })
  }

  return (
    <BioBanner label="My page" onPress={openEditor}>
      <Owner avatar={avatar?.props?.src} name={title?.props?.title} description={desc?.props?.title} />
      <ImageTextButton
        title="Edit Bio"
        source={Pencil}
        color="light"
        onPress={openEditor}
        style={styles.edit}
        iconStyle={styles.editIcon}
        textStyle={styles.editText}
      />
    </BioBanner>
  )
}

/** Until the creator's pages have come for the first time. */
export function ComingPage() {
  const navigation = useNavigation()
  return (
    <BioBanner label="My bio" onPress={() => navigation.navigate('TabNavigation', { screen: 'BIO' })}>
      <Owner />
    </BioBanner>
  )
}

function Owner({ avatar, name, description }: { avatar?: string; name?: string; description?: string }) {
  const user = useAppSelector(state => state.userInfo.userInfoData.data)
  const greeted = name || user?.firstName || user?.name
  return (
    <View style={bannerTexts.told}>
      {isDefaultAvatar(avatar) ? (
        <DefaultAvatar style={styles.avatar} />
      ) : (
        <Image source={{ uri: resizeImageUrl(avatar, 98) }} resizeMode="cover" style={styles.avatar} />
      )}
      <View style={bannerTexts.column}>
        {Boolean(greeted) && (
          <Text numberOfLines={1} style={bannerTexts.name}>
            {greeted}👋
          </Text>
        )}
        {Boolean(description) && (
          <Text numberOfLines={1} style={bannerTexts.description}>
            {description}
          </Text>
        )}
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  avatar: { width: pt(98), height: pt(98), borderRadius: pt(49), backgroundColor: 'rgba(255, 255, 255, 0.2)' },
  edit: { width: pt(186), height: pt(64), borderWidth: 0 },
  editIcon: { width: pt(28), height: pt(28), marginRight: pt(8) },
  editText: { ...FONTS.SFProText500, fontSize: pt(26), lineHeight: pt(36) },
})
