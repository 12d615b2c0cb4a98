import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Dialog } from '@/components/overlays/Dialog'
import { pt, WINDOW } from '@/core/look/pt'
import { setCurrentSourceFrom } from '@/store/activityPop'
import { useAppDispatch, useAppSelector } from '@/store/rootStore'
import type { PopId } from '@/types/activityPop'
import { QUESTIONS_STATUS } from '@/types/referralCodes'
import { CardPop } from './CardPop'
import { QuestionPop } from './QuestionPop'

interface OpenPopProps {
  /** At the main button of a pop-up. */
  goToNext: (id: PopId | '') => void
  closePop: (id: PopId | '') => void
}

/** The pop-up that is open, over the screen that leads through them. */
export function OpenPop({ goToNext, closePop }: OpenPopProps) {
  const dispatch = useAppDispatch()
  const isOpen = useAppSelector(state => state.activityPop.showActivityPopVisible)
  const id = useAppSelector(state => state.activityPop.activityPopId)
  const hasFigures = useAppSelector(state => state.activityPop.rewards.totalReward !== '0')
  const owesAnswer = useAppSelector(
    ({ activityPop }) => activityPop.clickFromStatus && activityPop.getCurrentQuestionSatus === QUESTIONS_STATUS.UNDONE,
  )
  // One that closes keeps its look until it has gone.
  const [shown, setShown] = useState(id)
  if (isOpen && id !== shown) setShown(id)

  const next = () => goToNext(shown)
  const close = () => closePop(shown)
  const isQuestion = shown === 'goQuestionsPop'
  const closeQuestion = owesAnswer ? undefined : close
  return (
    <Dialog
      // "You have earned $0!" would be no congratulation
      visible={isOpen && (isQuestion || hasFigures)}
      accessibilityLabel="New user program"
      overlayColor="rgba(0,0,0,0.64)"
      onBack={isQuestion ? closeQuestion : close}
      style={styles.box}
    >
      <View style={styles.panel}>
        {isQuestion ? (
          <QuestionPop
            goToNext={next}
            closePop={closeQuestion}
            chooseItem={source => dispatch(setCurrentSourceFrom(source))}
          />
        ) : (
          <CardPop id={shown} goToNext={next} closePop={close} />
        )}
      </View>
    </Dialog>
  )
}

/** Of the higher panel, with as much room above it as its cross takes below. */
const HEIGHT = pt(964 + 2 * 128)

const styles = StyleSheet.create({
  // what hangs out of a panel belongs to it
  box: { maxHeight: '200%', overflow: 'visible', borderRadius: pt(28), backgroundColor: 'transparent' },
  // an unfolded phone is too low for it
  panel: { transform: [{ scale: Math.min(1, WINDOW.height / HEIGHT) }] },
})
