import { useMoveOn } from '@/components/screens/useMoveOn'
import { showModal } from '@/core/messages/showModal'

/** Asks before a picture or video is given up. The answer leads nowhere once the screen has gone. */
export function useAskToLeave() {
  const moveOn = useMoveOn()
  return () =>
    showModal({
      title: 'Leaving?',
      desc: 'Changes you made will not be saved.',
      cancelText: 'Nope',
      okText: 'Sure',
      onOk: () => moveOn(screen => screen.goBack()),
    })
}
