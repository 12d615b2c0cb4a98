import { useNavigation } from '@react-navigation/native'
import { useEffect } from 'react'
import { Placeholder } from '@/components/Placeholder'
import { initRequest } from '@/core/client'
import type { RootNavigation } from '@/types/routes'
import { useGuestSession } from './useGuestSession'

export function Home() {
  const navigation = useNavigation<RootNavigation>()

  useEffect(() => initRequest(navigation), [navigation])
  useGuestSession()

  return <Placeholder />
}
