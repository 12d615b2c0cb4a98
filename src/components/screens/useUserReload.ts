import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { getUserInfoData } from '@/actions/account/session'
import { useAppDispatch } from '@/store/rootStore'

/** Loads the creator's record whenever a screen comes to the front that lacks something of it. */
export function useUserReload(isLacking: boolean) {
  const dispatch = useAppDispatch()
  useFocusEffect(
    useCallback(() => {
      if (isLacking) void dispatch(getUserInfoData())
    }, [isLacking, dispatch]),
  )
}
