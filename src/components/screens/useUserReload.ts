import { useFocusEffect } from '@react-navigation/native'
import { useCallback } from 'react'
import { getUserInfoData } from '@/actions/account/session'
import { useAppDispatch } from '@/store/rootStore'

/** Loads the creator's record whenever the screen comes to the front: it may have been changed on another device. */
export function useUserReload() {
  const dispatch = useAppDispatch()
  useFocusEffect(
    useCallback(() => {
      void dispatch(getUserInfoData())
    }, [dispatch]),
  )
}
