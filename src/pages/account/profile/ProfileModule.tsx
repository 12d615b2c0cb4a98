import { useNavigation } from '@react-navigation/native'
import Share from 'lucide-react-native/icons/share'
import { useRef } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { IconButton } from '@/components/buttons/IconButton'
import type { ShareHandle } from '@/components/sharing/ShareSheet'
import { Sharing } from '@/components/sharing/Sharing'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { showNoCancelModal } from '@/core/messages/showModal'
import { trackClick } from '@/core/tracking/track'
import { usePublicAddress } from '@/pages/bio/editor/usePublicAddress'
import { publishedPage } from '@/store/editor'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import type { ErrorBody } from '@/types/common'
import { AccountRow } from './AccountRow'

const ADDRESS_IS_TAKEN = 9

/** The e-mail address and the address of the creator's page. */
export function ProfileModule() {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const { email = '', alias = '', name = '' } = useAppSelector(state => state.userInfo.userInfoData.data) ?? {}
  const page = useAppSelector(publishedPage)
  const sharing = useRef<Pick<ShareHandle, 'show'>>(null)
  const bioUrl = usePublicAddress()

  const onerror = (refusal?: ErrorBody) => {
    if (refusal?.code !== ADDRESS_IS_TAKEN) return
    showNoCancelModal({ desc: 'This BIO URL has been taken.', okText: 'OK' })
  }

  const chooseAddress = () => {
    trackClick(dispatch, { eventName: 'bio_url', spmCurr: 'vavorudi.psn.bio_url' })
    navigation.navigate('ProfileBioUrl', { onerror })
  }

  const share = () => {
    trackClick(dispatch, {
      eventName: 'bio_url_share',
      spmCurr: 'vavorudi.psn.bio_url_share',
      eventData: { template_id: page?.parentId ?? '', bio_template_id: page?.id ?? '' },
    })
    sharing.current?.show()
  }

  return (
    <>
      <AccountRow label="Register email">
        <Text numberOfLines={1} style={styles.email}>
          {email}
        </Text>
      </AccountRow>
      <View style={styles.address}>
        <AccountRow label="My BIO URL" onPress={alias ? undefined : chooseAddress} />
        <View style={styles.box}>
          <Text numberOfLines={1} style={[styles.url, Boolean(alias) && styles.chosen]}>
            {bioUrl}
          </Text>
          {Boolean(alias || name) && (
            <IconButton
              type="image"
              source={Share}
              accessibilityLabel="Share my BIO"
              style={styles.share}
              onPress={share}
            />
          )}
        </View>
      </View>
      <Sharing
        ref={sharing}
        id="profileShareSheet"
        title="Share my BIO"
        cardTitle="BIO card"
        type="BIO"
        from="account"
        link={bioUrl}
        copied="Bio link copied to clipboard."
      />
    </>
  )
}

const styles = StyleSheet.create({
  email: {
    ...FONTS.SFProText300,
    maxWidth: pt(446),
    flexShrink: 1,
    marginLeft: pt(24),
    fontSize: pt(28),
    color: COLORS.gray14,
  },
  address: { paddingBottom: pt(24), backgroundColor: COLORS.white },
  box: {
    height: pt(80),
    flexDirection: 'row',
    alignItems: 'center',
    marginHorizontal: pt(24),
    paddingLeft: pt(16),
    paddingRight: pt(20),
    borderBottomWidth: pt(4),
    borderColor: COLORS.weightBlack,
    backgroundColor: COLORS.accountBack,
  },
  url: { ...FONTS.SFProText400, flex: 1, marginRight: pt(16), fontSize: pt(28), color: COLORS.weightBlack },
  chosen: { color: COLORS.gray14 },
  share: { width: pt(40), height: pt(40), backgroundColor: 'transparent' },
})
