import { type NavigationState, useFocusEffect, useNavigation, useRoute } from '@react-navigation/native'
import { useCallback, useEffect, useRef } from 'react'
import { openTab } from '@/core/openTab'

/** Has whoever lacks an account sign in before using a screen. Who comes back without one ends on Home. */
export function useAccountOnly(lacksAccount: boolean) {
  const navigation = useNavigation()
  const { key } = useRoute()
  /** By "SignIn", or by a screen on which the session ended. */
  const wasCovered = useRef(!navigation.isFocused())

  useFocusEffect(
    useCallback(() => {
      if (lacksAccount) {
        if (wasCovered.current) openTab(navigation, 'Home')
        else navigation.navigate('SignIn')
      }
      return () => {
        wasCovered.current = !navigation.isFocused() && !isOtherTab(navigation.getState(), key)
      }
    }, [lacksAccount, navigation, key]),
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
