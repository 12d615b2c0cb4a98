import { type ReactNode, useEffect, useState } from 'react'
import { firstPicture } from '@/platform/system/firstPicture'

/** Leaves out what stands below the edge of the first screen, until its code no longer holds up the first picture. */
export function AfterFirstPicture({ children }: { children: ReactNode }) {
  const [isTime, setIsTime] = useState(false)

  useEffect(() => {
    void firstPicture.then(() => setIsTime(true))
  }, [])

  return isTime ? children : null
}
