import { useFocusEffect, useNavigation, useRoute } from '@react-navigation/native'
import { useCallback, useEffect, useRef } from 'react'
import { openTab } from '@/core/openTab'
import { useAppSelector } from '@/store/rootStore'
import { isSignedIn } from '@/store/userInfo'

/** Has visitors and guests sign in before they use a screen. Who comes back without an account ends on Home. */
export function useAccountOnly() {
  const navigation = useNavigation()
  const { key } = useRoute()
  const hasAccount = useAppSelector(state => isSignedIn(state.userInfo.loginStatus))
  const wasAsked = useRef(false)

  // A tab stays when another one is chosen. Whoever opens it again doesn't come back from "SignIn".
  useEffect(
    () =>
      navigation.addListener('state', ({ data: { state } }) => {
        if (state.type === 'tab' && state.routes[state.index]?.key !== key) wasAsked.current = false
      }),
    [navigation, key],
  )

  useFocusEffect(
    useCallback(() => {
      if (!hasAccount) {
        if (wasAsked.current) openTab(navigation, 'Home')
        else navigation.navigate('SignIn')
      }
      wasAsked.current = !hasAccount
    }, [hasAccount, navigation]),
  )
}
