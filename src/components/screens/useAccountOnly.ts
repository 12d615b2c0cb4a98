import { useFocusEffect, useNavigation } from '@react-navigation/native'
import { useCallback, useRef } from 'react'
import { openTab } from '@/core/openTab'
import { useAppSelector } from '@/store/rootStore'
import { isSignedIn } from '@/store/userInfo'

/** Has visitors and guests sign in before they use a screen. Who comes back without an account ends on Home. */
export function useAccountOnly() {
  const navigation = useNavigation()
  const hasAccount = useAppSelector(state => isSignedIn(state.userInfo.loginStatus))
  const wasAsked = useRef(false)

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
