import { useRoute } from '@react-navigation/native'
import { setBioUrl, setFirstName } from '@/actions/account/account'
import { setAccountPass } from '@/actions/account/setAccountPass'
import { HeaderAction } from '@/components/header/HeaderAction'
import { useMoveOn } from '@/components/screens/useMoveOn'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import type { ScreenProps } from '@/types/routes'

// In the headers of the pages that change the account.

export function SaveName() {
  const moveOn = useMoveOn()
  const route = useRoute<ScreenProps<'ProfileName'>['route']>()
  const dispatch = useAppDispatch()
  const { firstName, firstNameLegal, firstUpdateName } = useAppSelector(state => state.account)

  const save = () => dispatch(setFirstName({ username: firstName, isFirstUpdateName: firstUpdateName, moveOn, route }))

  return <HeaderAction title="Save" disabled={!firstNameLegal} onPress={save} />
}

export function SavePassword() {
  const moveOn = useMoveOn()
  const route = useRoute<ScreenProps<'ProfilePwd'>['route']>()
  const dispatch = useAppDispatch()
  const { currentPassword, newPassword, ...locks } = useAppSelector(state => state.account)
  const isLocked = locks.currentErrorLock || locks.newErrorLock || locks.confirmErrorLock

  const save = () => dispatch(setAccountPass({ password: currentPassword, newPassword, moveOn, route }))

  return <HeaderAction title="Save" disabled={isLocked} onPress={save} />
}

export function SaveAddress() {
  const moveOn = useMoveOn()
  const route = useRoute<ScreenProps<'ProfileBioUrl'>['route']>()
  const dispatch = useAppDispatch()
  const { alias, aliasLegal } = useAppSelector(state => state.account)

  const save = () => dispatch(setBioUrl({ alias, moveOn, route }))

  return <HeaderAction title="Save" disabled={!aliasLegal} onPress={save} />
}
