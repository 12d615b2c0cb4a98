import { type NavigationState, useFocusEffect, useNavigation, useRoute } from '@react-navigation/native'
import { useCallback, useEffect, useRef } from 'react'
import { openTab } from '@/core/openTab'
import { useAppSelector } from '@/store/rootStore'
import { isSignedIn } from '@/store/userInfo'

/** Has visitors and guests sign in before they use a screen. Who comes back without an account ends on Home. */
export function useAccountOnly() {
  const navigation = useNavigation()
  const { key } = useRoute()
  const hasAccount = useAppSelector(state => isSignedIn(state.userInfo.loginStatus))
  /** By "SignIn", or by a screen on which the session ended. `perAccount` starts a page anew below them. */
  const wasCovered = useRef(!navigation.isFocused())

  useFocusEffect(
    useCallback(() => {
      if (!hasAccount) {
        if (wasCovered.current) openTab(navigation, 'Home')
        else navigation.navigate('SignIn')
      }
      return () => {
        wasCovered.current = !navigation.isFocused() && !isOtherTab(navigation.getState(), key)
      }
    }, [hasAccount, navigation, key]),
  )

  // "SignIn" may also lead to another tab. Whoever opens this one again is asked again.
  useEffect(
    () =>
      navigation.addListener('state', ({ data: { state } }) => {
        if (isOtherTab(state, key)) wasCovered.current = false
      }),
    [navigation, key],
  )
}

const isOtherTab = (state: NavigationState | undefined, key: string) =>
  state?.type === 'tab' && state.routes[state.index]?.key !== key
