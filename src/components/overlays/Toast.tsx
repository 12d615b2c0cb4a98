import { useEffect } from 'react'
import { AppState } from 'react-native'
import { useInFront } from '@/components/screens/useInFront'
import { setMentionVisible } from '@/store/mention'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { ToastBox } from './ToastBox'
import type { ToastViewProps } from './ToastView'

interface ToastProps extends Partial<Omit<ToastViewProps, 'visible'>> {
  /** Shows the messages that `showMention` aims at this id; without an id, those that name none. */
  id?: string
  /** Said when a message comes without a text. */
  text?: string
}

/** Where a screen shows the app's one-line messages. */
export function Toast({ id, text = '', bold, source, ...box }: ToastProps) {
  const dispatch = useAppDispatch()
  const isInFront = useInFront()
  const { mentionVisible, mentionText, mentionId } = useAppSelector(state => state.mention)
  const isForAll = mentionId === ''
  const visible = mentionVisible && isInFront && (isForAll || mentionId === id)

  useEffect(() => {
    if (!visible) return
    const subscription = AppState.addEventListener('change', status => {
      if (status === 'background') dispatch(setMentionVisible(false))
    })
    return () => subscription.remove()
  }, [visible, dispatch])

  // icon and markup belong to the toast's own messages
  const look = isForAll ? {} : { bold, source }
  return <ToastBox {...box} {...look} visible={visible} text={mentionText || text} />
}
