import { requestAndroidCAMERAPermissions, requestAndroidImagePermissions } from '@/core/androidPermissions'
import { fitsMediaStore, pickPicture } from '@/core/gallery'
import { showMention } from '@/core/messages/showMention'
import type { MoveOn } from '@/core/moveOn'
import { trackClick } from '@/core/tracking/track'
import { appBridge } from '@/platform/system/appBridge'
import { askForCamera } from '@/platform/system/cameraAccess'
import { setVisualSearchFrom } from '@/store/camera'
import type { AppDispatch } from '@/store/rootStore'
import { aimSearch } from './aimSearch'

/** The page that holds a button which begins a search by picture. */
export type SearchStart = 'homePage' | 'coverPage' | 'cameraPage'

interface Start<From extends SearchStart = SearchStart> {
  from: From
  moveOn: MoveOn
}

/** Pixels. */
const LEAST_HEIGHT = 200

const event = (eventName: string, page: string, element: string) => ({
  eventName,
  spmCurr: `vavorudi.${page}.${element}`,
})

const CAMERA_CLICKS = {
  homePage: event('homepage_visualsearch_tkph_click', 'homepage', 'visualsearch_tkph_click'),
  coverPage: event('visualsearch_tkph_click', 'visualsearch', 'tkph_click'),
}
const ALBUM_CLICKS = {
  homePage: event('homepage_visualsearch_upimg_click', 'homepage', 'visualsearch_upimg_click'),
  coverPage: event('visualsearch_upimg_click', 'visualsearch', 'upimg_click'),
  cameraPage: event('tkph_btn_album_click', 'tkph', 'btn_album_click'),
}

/** Opens the camera, once the creator allows it. */
export const takePhoto =
  ({ from, moveOn }: Start<keyof typeof CAMERA_CLICKS>) =>
  (dispatch: AppDispatch) => {
    const open = async () => {
      dispatch(aimSearch(from))
      trackClick(dispatch, CAMERA_CLICKS[from])
      if (from === 'homePage') dispatch(setVisualSearchFrom('HOME'))
      if ((await askForCamera()) === 'authorized') moveOn(screen => screen.navigate('Camera'))
      else appBridge.openNetworkSettings()
    }
    requestAndroidCAMERAPermissions(() => void open())
  }

/** Lets the creator choose a picture and goes on to cut it. */
export const pickPhoto =
  ({ from, moveOn }: Start) =>
  (dispatch: AppDispatch) => {
    const pick = async () => {
      dispatch(aimSearch(from))
      trackClick(dispatch, ALBUM_CLICKS[from])
      const photo = await pickPicture()
      if (!photo || !fitsMediaStore(photo)) return
      if (photo.height < LEAST_HEIGHT) {
        return void dispatch(showMention({ mentionText: `Min. Height: ${LEAST_HEIGHT}px`, isUrgent: true }))
      }
      if (from === 'homePage') dispatch(setVisualSearchFrom('HOME'))
      moveOn(screen => screen.navigate('CroppingImgs', { uri: photo.uri }))
    }
    requestAndroidImagePermissions(() => void pick())
  }
