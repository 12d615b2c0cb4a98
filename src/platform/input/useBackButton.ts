import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef } from 'react'
import { BackHandler } from 'react-native'
import type { UseBackButton } from './useBackButton.types'

export const useBackButton: UseBackButton = onBack => {
  const latest = useRef(onBack)
  latest.current = onBack

  useFocusEffect(
    useCallback(() => {
      const subscription = BackHandler.addEventListener('hardwareBackPress', () => {
        latest.current?.()
        return latest.current !== undefined
      })
      return () => subscription.remove()
    }, []),
  )
}
