import { type NavigationState, useFocusEffect, useNavigation, useRoute } from '@react-navigation/native'
import { useCallback, useEffect, useRef } from 'react'
import { openTab } from '@/core/openTab'

const NOT_COVERED = -1

/** Has whoever lacks an account sign in before using a screen. Who comes back without one ends on Home. */
export function useAccountOnly(lacksAccount: boolean) {
  const navigation = useNavigation()
  const { key } = useRoute()
  const place = useCallback(
    () => navigation.getState()?.routes.findIndex(route => route.key === key) ?? 0,
    [navigation, key],
  )
  /** Where it lay when "SignIn" covered it, or a screen on which the session ended. */
  const coveredAt = useRef(navigation.isFocused() ? NOT_COVERED : place())

  useFocusEffect(
    useCallback(() => {
      if (lacksAccount) {
        // It lies higher when it was opened again, even over "SignIn".
        if (place() <= coveredAt.current) openTab(navigation, 'Home')
        else navigation.navigate('SignIn')
      }
      return () => {
        const isCovered = !navigation.isFocused() && !isOtherTab(navigation.getState(), key)
        coveredAt.current = isCovered ? place() : NOT_COVERED
      }
    }, [lacksAccount, navigation, key, place]),
  )

  // "SignIn" may also lead to another tab. Whoever opens this one again is asked again.
  useEffect(
    () =>
      navigation.addListener('state', ({ data: { state } }) => {
        if (isOtherTab(state, key)) coveredAt.current = NOT_COVERED
      }),
    [navigation, key],
  )
}

const isOtherTab = (state: NavigationState | undefined, key: string) =>
  state?.type === 'tab' && state.routes[state.index]?.key !== key
