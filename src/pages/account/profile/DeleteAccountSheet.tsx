import { useNavigation } from '@react-navigation/native'
import { StyleSheet, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { deleteAccount } from '@/actions/account/account'
import { earningsFigures } from '@/actions/earnings/earningsFigures'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { Dialog } from '@/components/overlays/Dialog'
import { LayerTitle } from '@/components/overlays/LayerTitle'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { fromAnywhere } from '@/core/moveOn'
import { trackClick } from '@/core/tracking/track'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { formatAmount } from '@/utils/money'

/** Asks whether the account is really to be deleted, and names what the creator would give up. */
export function DeleteAccountSheet({ isOpen, onClose }: { isOpen: boolean; onClose: () => void }) {
  const navigation = useNavigation()
  const dispatch = useAppDispatch()
  const { bottom } = useSafeAreaInsets()
  const username = useAppSelector(state => state.userInfo.userInfoData.data?.name)
  const notRedeemed = useAppSelector(state => earningsFigures(state.home.billSummaryData).notRedeemed)

  const remove = () => {
    trackClick(dispatch, {
      eventName: 'confirm_delete_account_click',
      spmCurr: 'vavorudi.psn.del_acct',
      eventData: { username },
    })
    onClose()
    void dispatch(deleteAccount({ moveOn: fromAnywhere(navigation) }))
  }

  return (
    <Dialog
      visible={isOpen}
      accessibilityLabel="Delete Account"
      slideFrom="bottom"
      overlayColor="rgba(0, 0, 0, 0.4)"
      onTouchOutside={onClose}
      style={[styles.sheet, { bottom: Math.max(bottom, pt(20)) }]}
    >
      <View style={styles.card}>
        <LayerTitle text="Are you sure you want to delete your account?" style={styles.question} />
        <Text style={styles.text}>
          If you delete your account, the account data and content will be deleted. You also agree to give up your
          current possessed earnings of <Text style={styles.amount}>${formatAmount(notRedeemed)}</Text> as well as other
          possible earnings. This action cannot be undone.
        </Text>
        <DefaultButton onPress={remove} style={[styles.button, styles.delete]}>
          <Text style={[styles.buttonText, styles.deleteText]}>Delete my account</Text>
        </DefaultButton>
      </View>
      <View style={styles.card}>
        <DefaultButton onPress={onClose} style={styles.button}>
          <Text style={styles.buttonText}>Cancel</Text>
        </DefaultButton>
      </View>
    </Dialog>
  )
}

const styles = StyleSheet.create({
  sheet: { position: 'absolute', gap: pt(16), borderRadius: 0, backgroundColor: 'transparent' },
  card: { width: pt(710), overflow: 'hidden', borderRadius: pt(24), backgroundColor: COLORS.white },
  question: {
    ...FONTS.SFProText600,
    marginTop: pt(40),
    marginHorizontal: pt(48),
    textAlign: 'center',
    fontSize: pt(28),
    lineHeight: pt(36),
    color: COLORS.weightBlack,
  },
  text: {
    ...FONTS.SFProText400,
    marginTop: pt(16),
    marginBottom: pt(40),
    marginHorizontal: pt(48),
    textAlign: 'center',
    fontSize: pt(26),
    lineHeight: pt(34),
    color: COLORS.gray14,
  },
  amount: { ...FONTS.SFProText600, fontSize: pt(28), color: COLORS.weightBlack },
  button: { height: pt(114), alignItems: 'center', justifyContent: 'center' },
  delete: { borderTopWidth: pt(2), borderColor: '#c3c3c4' },
  // Both colours are a little darker than the system's, to be readable.
  buttonText: { ...FONTS.SFProText600, fontSize: pt(36), color: '#006FE8' },
  deleteText: { color: COLORS.red },
})
