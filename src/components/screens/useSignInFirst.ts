import { useNavigation } from '@react-navigation/native'
import { useCallback, useEffect, useEffectEvent, useState } from 'react'
import { setLoginCallBackArrTemp } from '@/actions/account/session'

/** Sends a guest to sign in. What she had begun goes on by itself after that, unless she gives up. */
export function useSignInFirst<Begun extends unknown[]>(goOn: (...begun: Begun) => void) {
  const navigation = useNavigation()
  const [waiting, setWaiting] = useState<Begun>()
  // drawn for her account by then
  const resume = useEffectEvent(goOn)
  useEffect(() => {
    if (!waiting) return
    setWaiting(undefined)
    resume(...waiting)
  }, [waiting])

  return useCallback(
    (...begun: Begun) => {
      setLoginCallBackArrTemp([() => setWaiting(begun)])
      navigation.navigate('SignIn')
    },
    [navigation],
  )
}
