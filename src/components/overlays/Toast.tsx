import { useEffect } from 'react'
import { AppState } from 'react-native'
import { lazyPart } from '@/components/screens/lazyPart'
import { setMentionVisible } from '@/store/mention'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import { useOpened } from './useOpened'

const ToastView = lazyPart(() => import('./ToastView').then(m => m.ToastView))

/** Shows what `showMention` says, above all screens. */
export function Toast() {
  const dispatch = useAppDispatch()
  const { mentionVisible, mentionText, mentionId } = useAppSelector(state => state.mention)

  useEffect(() => {
    if (!mentionVisible) return
    const subscription = AppState.addEventListener('change', status => {
      if (status === 'background') dispatch(setMentionVisible(false))
    })
    return () => subscription.remove()
  }, [mentionVisible, dispatch])

  return useOpened(mentionVisible) ? <ToastView visible={mentionVisible} text={mentionText} id={mentionId} /> : null
}
