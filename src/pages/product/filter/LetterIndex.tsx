import { useRef, useState } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { Gesture, GestureDetector } from 'react-native-gesture-handler'
import { showDragFeedback } from '@/core/haptics'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { LETTERS } from './letterLines'

const CELL = pt(28)

interface LetterIndexProps {
  /** Gets the letter's position. Says whether a finger came down on it or was drawn over it. */
  onReach: (position: number, by: 'touch' | 'drag') => void
}

/** All letters, to touch or to run a finger along. Screen readers have the headings in the list instead. */
export function LetterIndex({ onReach }: LetterIndexProps) {
  const [held, setHeld] = useState<number>()
  const last = useRef(-1)

  const reach = (y: number, by: 'touch' | 'drag') => {
    const position = Math.min(Math.max(Math.ceil(y / CELL) - 1, 0), LETTERS.length - 1)
    if (by === 'drag' && position === last.current) return
    last.current = position
    setHeld(position)
    if (by === 'drag') showDragFeedback()
    onReach(position, by)
  }
  const finger = Gesture.Pan()
    .minDistance(0)
    .runOnJS(true)
    .onBegin(({ y }) => reach(y, 'touch'))
    .onUpdate(({ y }) => reach(y, 'drag'))
    .onFinalize(() => setHeld(undefined))

  return (
    <GestureDetector gesture={finger} touchAction="none">
      <View aria-hidden importantForAccessibility="no-hide-descendants" collapsable={false} style={styles.index}>
        {LETTERS.map((letter, position) => (
          <View key={letter} style={[styles.cell, position === held && styles.held]}>
            <Text style={[styles.letter, position === held && styles.heldLetter]}>{letter}</Text>
            {position === held && (
              <View style={styles.bubble}>
                <Text style={styles.large}>{letter}</Text>
              </View>
            )}
          </View>
        ))}
      </View>
    </GestureDetector>
  )
}

const styles = StyleSheet.create({
  index: { position: 'absolute', right: 0, top: pt(8), paddingHorizontal: pt(12) },
  cell: { width: CELL, height: CELL, alignItems: 'center', justifyContent: 'center', borderRadius: pt(14) },
  held: { backgroundColor: COLORS.weightBlack },
  letter: { ...FONTS.SFProText400, fontSize: pt(20), lineHeight: CELL, color: COLORS.weightBlack },
  heldLetter: { color: COLORS.white },
  bubble: {
    position: 'absolute',
    right: pt(48),
    width: pt(103),
    height: pt(86),
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: pt(43),
    backgroundColor: COLORS.weightBlack,
  },
  large: { ...FONTS.SFProText600, fontSize: pt(48), color: COLORS.white },
})
