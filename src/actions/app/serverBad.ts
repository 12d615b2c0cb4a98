import { showAlert } from '@/core/messages/showAlert'
import { trackClick, trackPageExposure } from '@/core/tracking/track'
import { rootStore } from '@/store/rootStore'
import { setServerErrorTimes } from '@/store/server'

const TITLE = 'Internal Server Error'
const TEXT = "We're sorry, our systems are currently unavailable. Please try back later."

const RESET_DELAY = 10_000

/** Tells that the services are down, in one alert however many requests fail. */
export function serverBad() {
  const { dispatch, getState } = rootStore
  const reset = () => {
    dispatch(setServerErrorTimes(0))
  }

  if (getState().server.serverErrorTimes > 0) {
    setTimeout(reset, RESET_DELAY)
    return
  }

  dispatch(setServerErrorTimes(1))
  trackPageExposure(dispatch, {
    eventName: 'post_layer_expo',
    spmCurr: 'vavorudi.bioedit.alert',
    eventData: { resCode: TITLE, resDes: TEXT },
  })
  showAlert({
    title: TITLE,
    desc: TEXT,
    buttonOptions: [
      {
        text: 'OK',
        style: 'cancel',
        onPress() {
          reset()
          trackClick(dispatch, {
            eventName: 'post_layer_click',
            spmCurr: 'vavorudi.bioedit.alert_btn',
            eventData: { confirm: 'OK' },
          })
        },
      },
    ],
    cancelableOptions: { cancelable: true, onDismiss: reset },
  })
}
