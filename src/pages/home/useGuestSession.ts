import { useEffect } from 'react'
import { Platform } from 'react-native'
import { anonyLog } from '@/actions/account/signIn'
import { getKelpaStoreCategory } from '@/actions/store/arrangement'
import { onConnectionChange } from '@/platform/system/connection'
import { rootStore } from '@/store/rootStore'
import { LOGIN_STATUS } from '@/store/userInfo'

/** Android reports a network before it can be used. */
const DELAY = Platform.OS === 'android' ? 2000 : 0

/** Signs in as a guest when there is a network and nobody is signed in. */
export function useGuestSession() {
  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>
    const logInAsGuest = () => {
      const { dispatch, getState } = rootStore
      if (getState().userInfo.loginStatus !== LOGIN_STATUS.NONE) return
      void dispatch(anonyLog({ callBackArr: [{ function: getKelpaStoreCategory() }] }))
    }
    const stop = onConnectionChange(isConnected => {
      clearTimeout(timer)
      if (isConnected) timer = setTimeout(logInAsGuest, DELAY)
    })
    return () => {
      clearTimeout(timer)
      stop()
    }
  }, [])
}
