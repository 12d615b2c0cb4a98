import { showAlert } from '@/core/messages/showAlert'
import { trackAlert, trackClick } from '@/core/tracking/track'
import { rootStore } from '@/store/rootStore'
import { setServerErrorTimes } from '@/store/server'

const FAILED = {
  title: 'Internal Server Error',
  desc: "We're sorry, our systems are currently unavailable. Please try back later.",
}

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
  trackAlert(dispatch, { eventName: 'post_layer_expo', spmCurr: 'vavorudi.bioedit.alert' }, FAILED)
  showAlert({
    ...FAILED,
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
