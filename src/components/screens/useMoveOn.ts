import { useNavigation } from '@react-navigation/native'
import { useMemo } from 'react'
import { whileInFront } from '@/core/moveOn'

/** What an action gets of this screen, to go on once it has an answer. The app stays where it is if the creator has left. */
export function useMoveOn() {
  const navigation = useNavigation()
  return useMemo(() => whileInFront(navigation), [navigation])
}
