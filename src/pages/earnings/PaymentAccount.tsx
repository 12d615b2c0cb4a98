import { useNavigation } from '@react-navigation/native'
import Unlink from 'lucide-react-native/icons/unlink'
import { StyleSheet, Text } from 'react-native'
import { disconnectPaypal } from '@/actions/account/account'
import { IconButton } from '@/components/buttons/IconButton'
import { TextButton } from '@/components/buttons/TextButton'
import { Flex } from '@/components/Flex'
import { useUserReload } from '@/components/screens/useUserReload'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { showModal } from '@/core/messages/showModal'
import { trackClick } from '@/core/tracking/track'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'

/** Where the earnings are paid to. */
export function PaymentAccount() {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  /** Empty when there is none, missing until the creator's record has come. */
  const account = useAppSelector(state => state.userInfo.userInfoData.data?.withdrawalAccount)

  useUserReload()

  const connect = () => {
    trackClick(dispatch, { eventName: 'payment_cnn_click', spmCurr: 'vavorudi.pm.cnn_btn.' })
    navigation.navigate('ProfilePaypal', { fromPageName: 'Earnings' })
  }
  const disconnect = () => {
    trackClick(dispatch, { eventName: 'payment_dcnn_click', spmCurr: 'vavorudi.pm.dcnn_btn.' })
    showModal({
      desc: 'Are you sure you want to disconnect your account?',
      okText: 'Sure',
      onOk: () => void dispatch(disconnectPaypal()),
    })
  }

  return (
    <Flex style={styles.row}>
      <Text style={styles.label}>Payment account</Text>
      {account === '' && <TextButton title="Connect" size="small" color="light" onPress={connect} />}
      {!!account && (
        <>
          <Text numberOfLines={1} style={styles.account}>
            {account}
          </Text>
          <IconButton
            accessibilityLabel="Disconnect"
            type="image"
            source={Unlink}
            color={COLORS.black2}
            style={styles.icon}
            onPress={disconnect}
          />
        </>
      )}
    </Flex>
  )
}

const styles = StyleSheet.create({
  row: {
    height: pt(112),
    gap: pt(16),
    justifyContent: 'space-between',
    borderBottomWidth: 1,
    borderColor: COLORS.gray5,
  },
  label: { ...FONTS.SFProText500, fontSize: pt(28), lineHeight: pt(40), color: COLORS.weightBlack },
  account: {
    ...FONTS.SFProText400,
    flex: 1,
    textAlign: 'right',
    fontSize: pt(28),
    lineHeight: pt(40),
    color: COLORS.gray14,
  },
  icon: { width: pt(40), height: pt(40) },
})
