import { useEffect, useState } from 'react'
import { drawAlertsWith } from '@/platform/system/systemAlert'
import type { SystemAlert } from '@/platform/system/systemAlert.types'
import { rootStore, useAppSelector } from '@/store/rootStore'
import { Dialog } from './Dialog'
import { DialogCard } from './DialogCard'
import { wayOut } from './wayOut'

interface Raised extends SystemAlert {
  key: number
  isOpen: boolean
  /** `userInfo.forgotten` when it came up. */
  forgotten: number
}

/** The alerts of a browser, which has none of its own that the app could use. */
export function SystemAlerts() {
  const [alerts, setAlerts] = useState<Raised[]>([])
  const forgotten = useAppSelector(state => state.userInfo.forgotten)

  useEffect(() => {
    let count = 0
    return drawAlertsWith(alert => {
      const raised = { ...alert, key: ++count, isOpen: true, forgotten: rootStore.getState().userInfo.forgotten }
      setAlerts(all => [...all.filter(({ isOpen }) => isOpen), raised])
    })
  }, [])

  const screen = useAppSelector(state => state.router.currentRouter)
  // biome-ignore lint/correctness/useExhaustiveDependencies: it only tells when
  useEffect(() => {
    setAlerts(all => all.map(alert => (alert.isOfScreen ? { ...alert, isOpen: false } : alert)))
  }, [screen])

  const close = (closed: Raised, action?: () => void) => {
    setAlerts(all => all.map(alert => (alert === closed ? { ...alert, isOpen: false } : alert)))
    action?.()
  }

  return alerts.map(alert => {
    const { key, isOpen, title, message, cancelable, onDismiss } = alert
    const buttons = alert.buttons.map(({ text, style, onPress }) => ({
      text,
      positive: style !== 'cancel',
      textStyle: style === 'destructive' && { color: '#d70015' },
      onPress: () => close(alert, onPress),
    }))
    // a question goes with the account that it asked; what was only told stays
    const isOver = buttons.length > 1 && alert.forgotten !== forgotten
    const dismiss = () => close(alert, onDismiss)
    return (
      <Dialog
        key={key}
        level="alert"
        visible={isOpen && !isOver}
        accessibilityLabel={title || message}
        onTouchOutside={cancelable ? dismiss : undefined}
        // a question whose answers all do something is put aside
        onBack={cancelable === false ? undefined : (!cancelable && wayOut(buttons)?.onPress) || dismiss}
      >
        <DialogCard title={title} desc={message} btns={buttons} />
      </Dialog>
    )
  })
}
