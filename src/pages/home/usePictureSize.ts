import { useEffect, useState } from 'react'
import { Image } from 'react-native'

/** Of a picture that is missing or can't be measured. */
const USUAL_SIZE = { width: 3, height: 4 }
/** A host that never answers for one picture must not hold up all others. */
const PATIENCE = 5000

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
    const timer = setTimeout(() => setSize(size => size ?? USUAL_SIZE), PATIENCE)
    return () => {
      isCurrent = false
      clearTimeout(timer)
    }
  }, [address])

  return size
}
