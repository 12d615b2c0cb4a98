import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef } from 'react'
import type { SharedList } from '@/store/product'
import { useAppStore } from '@/store/rootStore'

/**
 * For the lists that share their rows: `recover` runs when the creator comes back to one from another, which a link had
 * opened above it and which has the rows now.
 */
export function useOwnRows(list: SharedList, recover: () => void) {
  const { getState } = useAppStore()
  const wasLeft = useRef(false)
  useFocusEffect(
    useCallback(() => {
      if (wasLeft.current && getState().product.rowsOf.list !== list) recover()
      return () => {
        wasLeft.current = true
      }
    }, [getState, list, recover]),
  )
}
