import { useEffect, useState } from 'react'
import { drawSystemToastsWith } from '@/core/messages/systemToast'
import { ToastBox } from './ToastBox'

const DURATION = 2000

/** Draws what `systemToast` says; a new text takes the place of the last. */
export function SystemToast() {
  const [toast, setToast] = useState<{ text: string }>()

  useEffect(() => drawSystemToastsWith(text => setToast({ text })), [])
  useEffect(() => {
    if (!toast) return
    const timer = setTimeout(() => setToast(undefined), DURATION)
    return () => clearTimeout(timer)
  }, [toast])

  return <ToastBox visible={toast !== undefined} text={toast?.text ?? ''} />
}
