import { setting } from '@/core/setting'
import { appBridge } from '@/platform/system/appBridge'
import { attribution } from '@/platform/system/attribution'

// Six moments of a creator's life are also reported to the attribution and to the app-analytics service.

type Moment = 'login' | 'create_tpl' | 'publish_tpl' | 'add_post' | 'add_product'

/** Starts the attribution service; register for its links before. */
export function AFInit() {
  attribution.start({
    devKey: setting('ATTRIBUTION_KEY'),
    appId: setting('APPLE_APP_ID'),
    inviteLinkTemplate: setting('ATTRIBUTION_INVITE_TEMPLATE'),
    trackingPromptTimeout: 10,
  })
}

/** Reports to the attribution service. */
export function AFLogEvent(name: `af_${Moment | 'complete_registration'}`, values: object) {
  attribution.logEvent(name, values)
}

/** Reports to the app-analytics service. */
export function fIRAnalyticsLogEvent(name: Moment | 'registration', params: object) {
  appBridge.fIRAnalyticsLogEvent(name, params)
}
