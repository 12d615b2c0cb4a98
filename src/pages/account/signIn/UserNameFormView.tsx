import CircleCheck from 'lucide-react-native/icons/circle-check'
import { type Ref, useEffect, useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { checkSignupUserName } from '@/actions/account/signUp'
import { Icon } from '@/components/pictures/Icon'
import { LoadingDots } from '@/components/waiting/LoadingDots'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { setting } from '@/core/setting'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { ERROR_USERNAME5, PLACEHOLDER_USERNAME } from '@/utils/accountTexts'
import { AppMark } from './AppMark'
import { checkUserName } from './accountChecks'
import { FormItem, type FormItemHandle } from './FormItem'

/** Milliseconds without a change before the service is asked. */
const PAUSE = 500
/** And between two questions when the service doesn't tell. */
const RETRY = 3000

interface UserNameFormViewProps {
  ref?: Ref<FormItemHandle>
  /** Gets the name in the field once the service has nothing against it, and an empty one from its next change on. */
  onChange: (name: string) => void
  onSubmit?: () => void
}

/** The user name, which becomes the address of the creator's page. */
export function UserNameFormView({ ref, onChange, onSubmit }: UserNameFormViewProps) {
  const dispatch = useAppDispatch()
  const isChecking = useAppSelector(state => state.userInfo.fetchingCheckUserName)
  const [name, setName] = useState('')
  const [isFree, setIsFree] = useState<boolean>()

  const change = (text: string) => {
    setName(text)
    setIsFree(undefined)
    onChange('')
  }

  const judge = () => (isFree === false ? { success: false, des: ERROR_USERNAME5 } : checkUserName(name))

  // biome-ignore lint/correctness/useExhaustiveDependencies: only another name needs another answer
  useEffect(() => {
    if (!checkUserName(name).success) return
    let timer = setTimeout(ask, PAUSE)
    let isOutdated = false

    async function ask(quiet?: boolean) {
      const verdict = await dispatch(checkSignupUserName({ userName: name, quiet })).unwrap()
      if (isOutdated) return
      setIsFree(verdict ?? undefined)
      if (verdict === undefined) timer = setTimeout(ask, RETRY, true)
      else if (verdict !== false) onChange(name) // where the service refuses to tell, the sign-up does
    }

    return () => {
      isOutdated = true
      clearTimeout(timer)
    }
  }, [name])

  return (
    <FormItem
      ref={ref}
      value={name}
      onChangeText={change}
      placeholder={PLACEHOLDER_USERNAME}
      validationRules={judge}
      isRequired
      autoComplete="off"
      textContentType="none"
      returnKeyType="next"
      submitBehavior="submit"
      onSubmitEditing={onSubmit}
      prefix={<PageAddress />}
      verdictIcon={
        isFree ? (
          <Icon type="image" source={CircleCheck} color="#27AE60" style={styles.icon} />
        ) : (
          isChecking && <LoadingDots style={styles.icon} />
        )
      }
    />
  )
}

/** What stands before the name in the address. */
function PageAddress() {
  const host = setting('SHARE_URL').split('/')[2]
  return (
    <View style={styles.address}>
      <AppMark size={pt(32)} />
      <Text style={styles.host}>{host}/</Text>
    </View>
  )
}

const styles = StyleSheet.create({
  address: { flexDirection: 'row', alignItems: 'center', gap: pt(8), marginLeft: pt(24), marginRight: pt(-20) },
  host: { ...FONTS.SFProText500, fontSize: pt(26), letterSpacing: pt(-0.94), color: COLORS.weightBlack },
  icon: { width: pt(32), height: pt(32), marginRight: pt(27) },
})
