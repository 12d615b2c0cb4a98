import { useState } from 'react'
import { Text } from 'react-native'
import { TextButton } from '@/components/buttons/TextButton'
import { pt } from '@/core/look/pt'
import { CModal } from './CModal'

export function ModalDemo() {
  const [isShown, setIsShown] = useState(false)
  const close = () => setIsShown(false)
  return (
    <>
      <TextButton title="show modal" size="small" color="black" onPress={() => setIsShown(true)} />
      <CModal
        isShow={isShown}
        titleContent="modal title"
        width={pt(540)}
        modalContentStyle={{ width: 270, height: 218 }}
        duration={500}
        swipeDirection={['up', 'down']}
        onSwipeOut={close}
        onClose={close}
      >
        <Text>modal body</Text>
      </CModal>
    </>
  )
}
