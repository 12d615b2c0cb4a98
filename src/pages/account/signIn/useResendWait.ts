import { useEffect, useReducer } from 'react'
import { useAppSelector } from '@/store/rootStore'

const WAIT = 30

/** Seconds until another code may be asked for; they run on while the app is closed. */
export function useResendWait() {
  const sentAt = useAppSelector(state => state.sendCode.signUpcodeTimeStamp)
  const [, drawAgain] = useReducer((count: number) => count + 1, 0)
  const elapsed = (Date.now() - sentAt) / 1000
  // A stamp from the future means that the phone's clock was set back.
  const seconds = elapsed < 0 ? 0 : Math.max(0, Math.round(WAIT - elapsed))

  useEffect(() => {
    if (seconds === 0) return
    const timer = setTimeout(drawAgain, 1000)
    return () => clearTimeout(timer)
  })

  return seconds
}
