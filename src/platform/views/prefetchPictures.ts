import { Image } from 'expo-image'

/** Fetches pictures that will be shown soon. One that can't be fetched now is asked for again when it is shown. */
export function prefetchPictures(addresses: string[], headers?: Record<string, string>) {
  void Image.prefetch(addresses, { headers }).catch(() => {})
}
