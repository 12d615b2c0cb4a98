import { pictures } from '@/platform/storage/pictures'

/** Puts a picture of the web into the phone's gallery. A creator who refuses the access hears no more of it. */
export async function saveImage(url: string, onSaved = () => {}, onFailed = () => {}) {
  if ((await pictures.galleryAccess()) === 'granted') await pictures.saveToGallery(url).then(onSaved, onFailed)
}
