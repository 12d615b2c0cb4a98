// No screen shows this: they take the one in platform/views.

import { useRoute } from '@react-navigation/native'
import type { Ref } from 'react'
import { View } from 'react-native'
import { isOwnService } from '@/core/client/isOwnService'
import { showNoCancelModal } from '@/core/messages/showModal'
import { trackAlert, trackClick } from '@/core/tracking/track'
import { VERSION } from '@/core/version'
import { GrowingWebView } from '@/platform/views/GrowingWebView'
import type { GrowingWebViewProps } from '@/platform/views/GrowingWebView.types'
import type { WebViewHandle } from '@/platform/views/WebView.types'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { isSignedIn, LOGIN_STATUS } from '@/store/userInfo'
import { ERROR_NO_ANSWER } from '@/utils/accountTexts'

const FAILED = {
  title: 'Something went wrong',
  desc: ERROR_NO_ANSWER,
}

interface WebViewProps
  extends Pick<
    GrowingWebViewProps,
    | 'onNavigationStateChange'
    | 'onLoadProgress'
    | 'scalesPageToFit'
    | 'mediaPlaybackRequiresUserAction'
    | 'allowsInlineMediaPlayback'
  > {
  ref?: Ref<WebViewHandle>
  source?: Partial<GrowingWebViewProps['source']>
  webviewstyle?: GrowingWebViewProps['style']
  customStyle?: string
  viewportContent?: string
  /** Sends the access token along, if the page belongs to the app's own services. */
  useheaders?: boolean
}

/** A web page as tall as its content, which tells when it can't be loaded. */
export function WebView({
  source,
  webviewstyle,
  customStyle = "* { font-family: 'Times New Roman'; } p { font-size: 16px; }",
  viewportContent = 'width=device-width, user-scalable=no',
  scalesPageToFit = true,
  mediaPlaybackRequiresUserAction = true,
  allowsInlineMediaPlayback = true,
  useheaders = false,
  ...page
}: WebViewProps) {
  const dispatch = useAppDispatch()
  const { name } = useRoute()
  const token = useAppSelector(({ userInfo }) => {
    if (isSignedIn(userInfo.loginStatus)) return userInfo.tokenInfoData.access_token
    return userInfo.loginStatus === LOGIN_STATUS.ANONYMOUS ? userInfo.anonymousTokenInfo.access_token : undefined
  })

  if (!source?.uri) return <View style={{ flex: 1 }} />

  const { uri } = source
  const sendsToken = useheaders && token && isOwnService(uri)

  function tellFailure() {
    const isRetailer = name === 'RetailersDetail'
    showNoCancelModal({
      ...FAILED,
      okText: 'OK',
      onOk() {
        if (!isRetailer) return
        trackClick(dispatch, { eventName: 'retailer_alter_btn', spmCurr: 'vavorudi.retailer_det.alert_btn' })
      },
    })
    if (!isRetailer) return
    trackAlert(dispatch, { eventName: 'retailer_alert', spmCurr: 'vavorudi.retailer_det.alert' }, FAILED)
  }

  return (
    <GrowingWebView
      {...page}
      {...{ scalesPageToFit, mediaPlaybackRequiresUserAction, allowsInlineMediaPlayback }}
      source={sendsToken ? { uri, headers: { Authorization: token } } : { ...source, uri }}
      style={webviewstyle}
      css={customStyle}
      viewport={viewportContent}
      appName={`DuvizIzoVov/${VERSION}`}
      onError={tellFailure}
    />
  )
}
