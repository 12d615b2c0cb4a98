import { useNavigation, useRoute } from '@react-navigation/native'
import { StyleSheet } from 'react-native'
import { setBioUrl, setFirstName } from '@/actions/account/account'
import { setAccountPass } from '@/actions/account/setAccountPass'
import { BackButton } from '@/components/header/BackButton'
import { CloseButton } from '@/components/header/CloseButton'
import { HeaderAction } from '@/components/header/HeaderAction'
import { HeaderTitle } from '@/components/header/HeaderTitle'
import type { HeaderTable } from '@/components/header/NavBarConfig'
import { pt } from '@/core/look/pt'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import type { ScreenProps } from '@/types/routes'

const styles = StyleSheet.create({
  name: { fontSize: pt(32) },
  // A little darker than plain red, to be readable on white.
  cancel: { color: '#DB0000' },
})

/** The account, its money and figures, lessons and the referral programme. */
export const accountHeaders: HeaderTable = {
  Profile: { left: <CloseButton />, middle: <HeaderTitle display text="My Account" /> },
  ProfileName: { left: <BackButton />, middle: <HeaderTitle text="Name" style={styles.name} />, right: <SaveName /> },
  ProfilePwd: { left: <BackButton />, middle: <HeaderTitle text="Change your password" />, right: <SavePassword /> },
  ProfileBioUrl: { left: <BackButton />, middle: <HeaderTitle text="My Bio URL" />, right: <SaveAddress /> },
  ProfilePaypal: { middle: <HeaderTitle text="Paypal" />, right: <CancelButton /> },
  Instagram: { middle: <HeaderTitle text="Instagram" />, right: <CancelButton /> },
  PreviewPdf: { left: <BackButton /> },

  Earnings: {
    left: <BackButton eventName="back_payment" spmCurr="vavorudi.pm.back" />,
    middle: <HeaderTitle text="My Earnings" />,
  },
  PendingEarnings: {
    left: <BackButton eventName="close_pending_earing" spmCurr="vavorudi.pe.close" />,
    middle: <HeaderTitle text="Pending Earnings" />,
  },
  ConfirmedEarnings: {
    left: <BackButton eventName="close_confirmed_earning" spmCurr="vavorudi.ce.close" />,
    middle: <HeaderTitle text="Confirmed Earnings" />,
  },
  FailedEarnings: { left: <BackButton />, middle: <HeaderTitle text="Failed Earnings" /> },
  BillingDetails: { left: <BackButton />, middle: <HeaderTitle text="Billing Details" /> },

  MoreProduct: { left: <BackButton />, middle: <HeaderTitle display text="INSIGHTS" /> },
  DataH5: { left: <BackButton /> },
  BootcampList: { left: <BackButton />, middle: <HeaderTitle text="KELPA Bootcamp" /> },
  BootcampDetail: { left: <BackButton />, middle: <HeaderTitle text="KELPA Bootcamp" /> },
  Terms: { left: <BackButton />, middle: <HeaderTitle text="Terms" /> },
  DiscipleRewardsList: { left: <BackButton />, middle: <HeaderTitle text="Reward Details" /> },
}

function SaveName() {
  const navigation = useNavigation()
  const route = useRoute<ScreenProps<'ProfileName'>['route']>()
  const dispatch = useAppDispatch()
  const { firstName, firstNameLegal, firstUpdateName } = useAppSelector(state => state.account)

  const save = () =>
    dispatch(setFirstName({ username: firstName, isFirstUpdateName: firstUpdateName, navigation, route }))

  return <HeaderAction title="Save" disabled={!firstNameLegal} onPress={save} />
}

function SavePassword() {
  const navigation = useNavigation()
  const route = useRoute<ScreenProps<'ProfilePwd'>['route']>()
  const dispatch = useAppDispatch()
  const { currentPassword, newPassword, ...locks } = useAppSelector(state => state.account)
  const isLocked = locks.currentErrorLock || locks.newErrorLock || locks.confirmErrorLock

  const save = () => dispatch(setAccountPass({ password: currentPassword, newPassword, navigation, route }))

  return <HeaderAction title="Save" disabled={isLocked} onPress={save} />
}

function SaveAddress() {
  const navigation = useNavigation()
  const route = useRoute<ScreenProps<'ProfileBioUrl'>['route']>()
  const dispatch = useAppDispatch()
  const { alias, aliasLegal } = useAppSelector(state => state.account)

  const save = () => dispatch(setBioUrl({ alias, navigation, route }))

  return <HeaderAction title="Save" disabled={!aliasLegal} onPress={save} />
}

function CancelButton() {
  const navigation = useNavigation()
  return <HeaderAction title="Cancel" onPress={navigation.goBack} style={styles.cancel} />
}
