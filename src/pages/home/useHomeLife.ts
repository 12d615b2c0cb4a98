import { useFocusEffect } from '@react-navigation/native'
import { useCallback, useEffect, useState } from 'react'
import { getUserInfoDataAndMyTemplateData } from '@/actions/account/session'
import { getBubbleIsGuideShow } from '@/actions/app/guide'
import { getCreatorCenterData } from '@/actions/home/home'
import { getTaxStatus } from '@/actions/home/taxPop'
import { getKelpaStoreCategory } from '@/actions/store/arrangement'
import { useUpToDate } from '@/components/screens/useUpToDate'
import { initRequest, removePendingRequestImmediately } from '@/core/client/client'
import { trackPageExposure, trackPageLoad } from '@/core/tracking/track'
import { initAllTemplateData, publishedPage } from '@/store/editor'
import { setNewGuideData } from '@/store/guide'
import { type RootState, useAppSelector, useAppStore } from '@/store/rootStore'
import { isSignedIn, LOGIN_STATUS } from '@/store/userInfo'
import type { RootNavigation } from '@/types/routes'
import { whenIdle } from '@/utils/whenIdle'
import { loadFigures } from './loadHome'

/** Screens that are only passed through are not counted as seen. */
const SEEN_AFTER = 400

/** What Home does when it comes up, whenever it is in front, and when somebody signs in. Tells whether it was left yet. */
export function useHomeLife(root: RootNavigation) {
  const { dispatch, getState } = useAppStore()
  const [isStart, setIsStart] = useState(true)
  const loginStatus = useAppSelector(state => state.userInfo.loginStatus)
  const forgotten = useAppSelector(state => state.userInfo.forgotten)

  useEffect(() => {
    initRequest(root)
    whenIdle(() => dispatch(initAllTemplateData()))
    if (isSignedIn(getState().userInfo.loginStatus)) void dispatch(getUserInfoDataAndMyTemplateData({}))
  }, [root, dispatch, getState])

  // biome-ignore lint/correctness/useExhaustiveDependencies: one account may follow on another
  useEffect(() => {
    const hasAccount = isSignedIn(loginStatus)
    if (hasAccount) {
      void dispatch(getTaxStatus())
      void dispatch(getBubbleIsGuideShow())
    } else {
      dispatch(setNewGuideData(getState().guide.noLoginGuidData))
    }
    if (loginStatus === LOGIN_STATUS.NONE) return
    void dispatch(getCreatorCenterData())
    void dispatch(getKelpaStoreCategory())
  }, [loginStatus, forgotten, dispatch, getState])

  useUpToDate(
    useCallback(() => {
      const { home } = getState()
      // Home was left, or the connection broke, before the first answers came.
      const mayLack = !isStart && loginStatus !== LOGIN_STATUS.NONE
      if (mayLack && !home.creatorCenterData.length) void dispatch(getCreatorCenterData())
      if (!isSignedIn(loginStatus)) return
      dispatch(loadFigures())
      if (mayLack && lacksCreator(getState())) void dispatch(getUserInfoDataAndMyTemplateData({}))
    }, [loginStatus, isStart, dispatch, getState]),
  )

  useFocusEffect(
    useCallback(() => {
      setTimeout(() => trackPageLoad(dispatch, { eventName: 'homepage_pv', spmCurr: 'vavorudi.homepage' }), SEEN_AFTER)
      return () => {
        setIsStart(false)
        removePendingRequestImmediately([{ method: 'get', url: '/kelpa/v1/creator/center' }])
      }
    }, [dispatch]),
  )

  usePageExposure()
  return isStart
}

/** Whether her record, the list of her pages or the page that Home shows is missing. */
function lacksCreator(state: RootState) {
  const { editor, userInfo } = state
  const page = editor.myTemplateDetail.data
  // A draft may stand in its place, as when the app was closed in an editor.
  const lacksPage = publishedPage(state) ? page?.status !== 'Published' : !page && editor.myTemplateData.data?.length
  return !userInfo.userInfoData.data?.id || !editor.myTemplateDataDone || lacksPage
}

/** Reports once a visit whether the creator saw a page of their own or the invitation to make one. */
function usePageExposure() {
  const { dispatch, getState } = useAppStore()
  const seen = useAppSelector(({ userInfo, editor }) => {
    if (!isSignedIn(userInfo.loginStatus)) return undefined
    if (editor.myTemplateData.data?.length) return 'homepage_my_tpls_expo'
    return editor.myTemplateDataDone ? 'homepage_ctmybio_expo' : undefined
  })

  useFocusEffect(
    useCallback(() => {
      if (!seen) return
      const page = getState().editor.myTemplateDetail.data
      trackPageExposure(dispatch, {
        eventName: seen,
        spmCurr: 'vavorudi.homepage.my_tpls',
        eventData: { template_id: page?.parentId, bio_template_id: page?.id },
      })
    }, [seen, dispatch, getState]),
  )
}
