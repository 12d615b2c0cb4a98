import { useEffect } from 'react'
import { getMyTemplateData } from '@/actions/bio/pages'
import { LoadingPage } from '@/components/waiting/LoadingPage'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { isSignedIn } from '@/store/userInfo'
import { StartTemplate } from './StartTemplate'
import { TemplateList } from './TemplateList'

/** The BIO tab: the creator's pages, or the way to the first one. */
export function Bio() {
  const dispatch = useAppDispatch()
  const signedIn = useAppSelector(state => isSignedIn(state.userInfo.loginStatus))
  const hasPages = useAppSelector(state => !!state.editor.myTemplateData.data?.length)
  const isUnknown = useAppSelector(({ editor }) => !editor.myTemplateDataDone && !editor.myTemplateDataError)
  const isLoading = useAppSelector(state => state.editor.fetchingMyTemplateOptions)

  // The list is loaded at the app's start and after a login; this is for when neither got it.
  const mustLoad = signedIn && isUnknown && !isLoading
  useEffect(() => {
    if (mustLoad) void dispatch(getMyTemplateData())
  }, [mustLoad, dispatch])

  if (!signedIn) return <StartTemplate />
  if (isUnknown) return <LoadingPage />
  return hasPages ? <TemplateList /> : <StartTemplate />
}
