import { useEffect } from 'react'
import { StyleSheet, View } from 'react-native'
import { getUserInfoData } from '@/actions/account/session'
import { getMyTemplateData } from '@/actions/bio/pages'
import { pt } from '@/core/look/pt'
import { initAllTemplateData } from '@/store/editor'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { isSignedIn } from '@/store/userInfo'
import { ModuleCoverPage } from './ModuleCoverPage'
import { TemplatesOffline } from './TemplatesOffline'

/** The styles to start a page from. */
export function AllTemplate() {
  const dispatch = useAppDispatch()
  const signedIn = useAppSelector(state => isSignedIn(state.userInfo.loginStatus))
  const hasFailed = useAppSelector(state => state.editor.myTemplateDataError)

  useEffect(() => {
    dispatch(initAllTemplateData())
  }, [dispatch])

  const reload = async () => {
    if (signedIn) await dispatch(getUserInfoData())
    void dispatch(getMyTemplateData())
  }

  return hasFailed ? (
    <TemplatesOffline reload={reload} />
  ) : (
    <View style={styles.picker}>
      <ModuleCoverPage />
    </View>
  )
}

const styles = StyleSheet.create({
  picker: { flex: 1, paddingTop: pt(32) },
})
