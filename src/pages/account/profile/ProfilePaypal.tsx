import { useIsFocused } from '@react-navigation/native'
import { useCallback, useEffect, useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { getPaypalUrl } from '@/actions/account/account'
import { getUserInfoData } from '@/actions/account/session'
import { Site } from '@/components/screens/Site'
import { LoadingPage } from '@/components/waiting/LoadingPage'
import { OfflinePage } from '@/components/waiting/OfflinePage'
import { COLORS } from '@/core/look/styles'
import { showNoCancelModal } from '@/core/messages/showModal'
import { setting } from '@/core/setting'
import { useAppDispatch } from '@/store/rootStore'
import { changeUser } from '@/store/userInfo'
import type { ScreenProps } from '@/types/routes'
import { decoded, getParams } from '@/utils/appLink'

/** Connects the creator's PayPal account, on PayPal's own pages. */
export function ProfilePaypal({ navigation }: ScreenProps<'ProfilePaypal'>) {
  const dispatch = useAppDispatch()
  const [uri, setUrl] = useState('')
  /** Nothing until there is an answer. */
  const [hasFailed, setHasFailed] = useState<boolean>()
  const isDone = useRef(false)

  const load = useCallback(async () => {
    setHasFailed(undefined)
    setHasFailed(await dispatch(getPaypalUrl({ setUrl })).unwrap())
  }, [dispatch])

  useEffect(() => {
    void load()
  }, [load])

  // The service has said why it gives no page. Another screen may have come up since.
  const isOver = useIsFocused() && hasFailed === false && !uri
  useEffect(() => {
    if (isOver) navigation.goBack()
  }, [isOver, navigation])

  const follow = ({ url }: { url: string }) => {
    const error = decoded(getParams(url).error, text => decodeURIComponent(text.replaceAll('+', ' ')))
    const isConnected = url.includes(`${setting('ORIGIN')}/bio/?hashtag=personal`)
    if (isDone.current || !(error || isConnected)) return

    isDone.current = true
    if (isConnected) {
      dispatch(changeUser({ withdrawalAccount: undefined })) // told by the record
      void dispatch(getUserInfoData())
    }
    if (error) showNoCancelModal({ title: 'Alert', desc: error, okText: 'OK' })
    navigation.goBack()
  }

  if (hasFailed) return <OfflinePage reload={load} />
  return (
    <View style={styles.page}>
      {uri ? (
        <Site incognito source={{ uri }} onNavigationStateChange={follow} />
      ) : (
        hasFailed === undefined && <LoadingPage />
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: COLORS.white },
})
