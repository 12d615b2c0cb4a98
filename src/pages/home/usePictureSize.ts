import { useEffect, useState } from 'react'
import { Image } from 'react-native'

/** Of a picture that is missing or can't be measured. */
const USUAL_SIZE = { width: 3, height: 4 }

/** The size of a picture in its own pixels, as soon as its address is known and it has been loaded. */
export function usePictureSize(address: string | undefined) {
  const [size, setSize] = useState<{ width: number; height: number }>()

  useEffect(() => {
    if (address === undefined) return
    if (!address) return setSize(USUAL_SIZE)
    let isCurrent = true
    Image.getSize(
      address,
      (width, height) => isCurrent && setSize({ width, height }),
      () => isCurrent && setSize(USUAL_SIZE),
    )
    return () => {
      isCurrent = false
    }
  }, [address])

  return size
}
