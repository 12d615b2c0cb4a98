import { lazyPart } from '@/components/screens/lazyPart'
import type { ToastViewProps } from './ToastView'
import { useOpened } from './useOpened'

const ToastView = lazyPart(() => import('./ToastView').then(m => m.ToastView))

/** A dark box in the middle of the screen, which lets all touches through. */
export function ToastBox(props: ToastViewProps) {
  return useOpened(props.visible) ? <ToastView {...props} /> : null
}
