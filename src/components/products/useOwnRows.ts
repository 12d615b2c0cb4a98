import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import type { SharedList } from '@/store/product'
import { useAppStore } from '@/store/rootStore'

/** `recover` runs when a link has opened another list above this one, which took the rows that they share. */
export function useOwnRows(list: SharedList, recover: () => void) {
  const { getState } = useAppStore()
  useFocusEffect(
    useCallback(() => {
      if (getState().product.rowsOf.list !== list) recover()
    }, [getState, list, recover]),
  )
}
