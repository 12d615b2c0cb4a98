import { NavigationContainerRefContext } from '@react-navigation/native'
import { useContext, useEffect, useState } from 'react'
import { drawAlertsWith } from '@/platform/system/systemAlert'
import type { SystemAlert } from '@/platform/system/systemAlert.types'
import { useAppSelector, useAppStore } from '@/store/rootStore'
import { Dialog } from './Dialog'
import { DialogCard } from './DialogCard'
import { wayOut } from './wayOut'

interface Raised extends SystemAlert {
  key: number
  isOpen: boolean
  /** `userInfo.forgotten` when it came up. */
  forgotten: number
  /** Key of the route that was in front then. */
  screen?: string
}

/** The alerts of a browser, which has none of its own that the app could use. */
export function SystemAlerts() {
  const [alerts, setAlerts] = useState<Raised[]>([])
  const { getState } = useAppStore()
  const forgotten = useAppSelector(state => state.userInfo.forgotten)
  const navigation = useContext(NavigationContainerRefContext)

  useEffect(() => {
    let count = 0
    return drawAlertsWith(alert => {
      const { forgotten } = getState().userInfo
      const raised = { ...alert, key: ++count, isOpen: true, forgotten, screen: navigation?.getCurrentRoute()?.key }
      setAlerts(all => [...all.filter(({ isOpen }) => isOpen), raised])
    })
  }, [navigation, getState])

  // A question goes with the screen that it was asked on, unless it has to be answered.
  useEffect(
    () =>
      navigation?.addListener('state', () => {
        const front = navigation.getCurrentRoute()?.key
        const isOver = ({ buttons, cancelable, screen }: Raised) =>
          buttons.length > 1 && cancelable !== false && screen !== front
        setAlerts(all => all.map(alert => (isOver(alert) ? { ...alert, isOpen: false } : alert)))
      }),
    [navigation],
  )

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
