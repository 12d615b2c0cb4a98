import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useRef } from 'react'
import type { SharedList } from '@/store/product'
import { useAppStore } from '@/store/rootStore'

/** `recover` runs when the creator comes back from a list that a link had opened above this one: it took their rows. */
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
