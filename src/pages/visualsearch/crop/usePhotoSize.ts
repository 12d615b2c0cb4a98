import { useEffect, useState } from 'react'
import { Image } from 'react-native'
import type { Size } from './cropBox'

/** The size of a photo as it is seen, in its own pixels; nothing for a file that can't be read. */
export function usePhotoSize(uri: string) {
  const [measured, setMeasured] = useState<{ uri: string; size: Size }>()

  useEffect(() => {
    if (!uri) return
    Image.getSize(
      uri,
      (width, height) => setMeasured({ uri, size: { width, height } }),
      () => {},
    )
  }, [uri])

  return measured?.uri === uri ? measured.size : undefined
}
