import { useNavigation } from '@react-navigation/native'
import { useCallback, useEffect, useRef } from 'react'
import { setLoginCallBackArrTemp } from '@/actions/account/session'

/** Sends a guest to sign in. What she had begun goes on by itself after that, unless she gives up. */
export function useSignInFirst<Begun extends unknown[]>(goOn: (...begun: Begun) => void) {
  const navigation = useNavigation()
  // It goes on once her record has come, with the `goOn` drawn for her account: the one of the press still sees a guest.
  const latest = useRef(goOn)
  useEffect(() => {
    latest.current = goOn
  })

  return useCallback(
    (...begun: Begun) => {
      setLoginCallBackArrTemp([() => latest.current(...begun)])
      navigation.navigate('SignIn')
    },
    [navigation],
  )
}
