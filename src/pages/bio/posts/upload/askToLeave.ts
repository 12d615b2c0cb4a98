import { showModal } from '@/core/messages/showModal'

/** Before a picture or video is given up. */
export const askToLeave = (leave: () => void) =>
  showModal({
    title: 'Leaving?',
    desc: 'Changes you made will not be saved.',
    cancelText: 'Nope',
    okText: 'Sure',
    onOk: leave,
  })
