import * as Haptics from 'expo-haptics'
import * as Notifications from 'expo-notifications'
import { requestTrackingPermissionsAsync } from 'expo-tracking-transparency'
import { Linking, Platform } from 'react-native'
import type { AppBridge, PushTap } from './appBridge.types'
import { bridgeEvents } from './bridgeEvents'
import { callTTAuthorizedLogin } from './callTTAuthorizedLogin'
import { onceApp } from './onceApp'
import { openingLink } from './openingLink'

/** Where the service's own fields stand differs between the systems, and with whether the app was running. */
function pushTap({ notification }: Notifications.NotificationResponse): PushTap {
  const { content, trigger, identifier } = notification.request
  const push = trigger && 'type' in trigger && trigger.type === 'push' ? trigger : undefined
  const fields: Record<string, unknown> = { ...content.data, ...push?.payload, ...push?.remoteMessage?.data }
  const text = (name: string) => (fields[name] === undefined ? undefined : String(fields[name]))
  return {
    title: content.title ?? undefined,
    body: content.body ?? undefined,
    messageId: push?.remoteMessage?.messageId ?? text('gcm.message_id') ?? identifier,
    routerName: text('routerName'),
    params: fields.params,
    eventName: text('eventName'),
  }
}

let lastTapped: string | undefined

function reportTap(response: Notifications.NotificationResponse) {
  const { identifier } = response.notification.request
  if (identifier === lastTapped) return // the tap that opened the app may be told twice
  lastTapped = identifier
  bridgeEvents.onSendPushInfo.raise(pushTap(response))
}

// Without a handler a push that comes while the app is open isn't shown.
Notifications.setNotificationHandler({
  handleNotification: async () => ({
    shouldShowBanner: true,
    shouldShowList: true,
    shouldPlaySound: true,
    shouldSetBadge: false, // nothing would take the number off the icon again
  }),
})

Notifications.addNotificationResponseReceivedListener(reportTap)
const openedBy = Notifications.getLastNotificationResponse()
if (openedBy) reportTap(openedBy)

Linking.addEventListener('url', ({ url }) => bridgeEvents.onAppLink.raise(url))
void openingLink().then(url => url && bridgeEvents.onAppLink.raise(url))

async function askForPushToken() {
  // Android asks for the permission only once there is a channel.
  if (Platform.OS === 'android') {
    await Notifications.setNotificationChannelAsync('default', {
      name: 'KELPA',
      importance: Notifications.AndroidImportance.DEFAULT,
    })
  }
  await Notifications.requestPermissionsAsync()
  askToTrack().catch(ignore)
  const { data } = await Notifications.getDevicePushTokenAsync()
  bridgeEvents.onFCMToken.raise({ fcmToken: String(data) })
}

/** For an iPhone's advertising id. The system asks only while the app is in front, so not beside another question. */
async function askToTrack() {
  await new Promise<void>(resolve => onceApp(status => status === 'active', resolve))
  await requestTrackingPermissionsAsync()
}

const ignore = () => {}

export const appBridge: AppBridge = {
  getFCMToken() {
    askForPushToken().catch(ignore)
  },
  fIRAnalyticsLogEvent() {
    // Goes to the analytics service once the app has an account there.
  },
  callTTAuthorizedLogin,
  openNetworkSettings(callback = ignore) {
    Linking.openSettings().then(callback, ignore)
  },
  showFeedback() {
    Haptics.impactAsync(Haptics.ImpactFeedbackStyle.Light).catch(ignore)
  },
  showNotificationErrorFeedback() {
    Haptics.notificationAsync(Haptics.NotificationFeedbackType.Error).catch(ignore)
  },
}
