import { useNavigation } from '@react-navigation/native'
import { useMemo } from 'react'
import { whileInFront } from '@/core/moveOn'

/** For an action that leads on from this screen once it has an answer. It does nothing if the creator has left. */
export function useMoveOn() {
  const navigation = useNavigation()
  return useMemo(() => whileInFront(navigation), [navigation])
}
