import type { ReactNode, Ref } from 'react'
import { StyleSheet, Text } from 'react-native'
import ReanimatedSwipeable, {
  type SwipeableMethods,
  type SwipeableProps,
} from 'react-native-gesture-handler/ReanimatedSwipeable'
import Animated, { Extrapolation, interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { COLORS, FONTS } from '@/core/look/styles'

const ARCHIVE_WIDTH = 100

interface SwipeableRowProps
  extends Pick<
    SwipeableProps,
    'leftThreshold' | 'rightThreshold' | 'overshootLeft' | 'overshootRight' | 'onSwipeableOpen' | 'onSwipeableClose'
  > {
  /** Offers `close`, `openLeft` and `openRight`. */
  ref?: Ref<SwipeableMethods>
  /** Given at all, it lets the row be swiped to the right. */
  leftButtonOptions?: object
  /** In place of the "Archive" button. */
  renderLeftActions?: SwipeableProps['renderLeftActions']
  rightButtonOptions?: { title?: string; color?: string; width: number }
  children: ReactNode
}

/** A row that is swiped aside to uncover a button. In a list that reuses its rows it needs its item's key. */
export function SwipeableRow({
  ref,
  leftButtonOptions,
  renderLeftActions,
  rightButtonOptions,
  leftThreshold = 30,
  rightThreshold = 40,
  children,
  ...swiping
}: SwipeableRowProps) {
  const archive: SwipeableProps['renderLeftActions'] = (_, moved, { close }) => (
    <ActionPanel
      title="Archive"
      color="#497AFC"
      width={ARCHIVE_WIDTH}
      shown={moved}
      whenOpen={ARCHIVE_WIDTH}
      from={-1}
      onPress={close}
    />
  )
  const rightAction: SwipeableProps['renderRightActions'] = progress =>
    rightButtonOptions && <ActionPanel {...rightButtonOptions} shown={progress} whenOpen={1} from={1} />

  return (
    <ReanimatedSwipeable
      {...swiping}
      ref={ref}
      friction={2}
      enableTrackpadTwoFingerGesture
      leftThreshold={leftThreshold}
      rightThreshold={rightThreshold}
      renderLeftActions={leftButtonOptions && (renderLeftActions ?? archive)}
      renderRightActions={rightButtonOptions && rightAction}
    >
      {children}
    </ReanimatedSwipeable>
  )
}

interface ActionPanelProps {
  title?: string
  color?: string
  width: number
  /** Grows to `whenOpen` as the row opens. */
  shown: SharedValue<number>
  whenOpen: number
  /** The side that the button comes from: -1 is the left one. */
  from: -1 | 1
  onPress?: () => void
}

function ActionPanel({ title = '', color = '#C8C7CD', width, shown, whenOpen, from, onPress }: ActionPanelProps) {
  const movement = useAnimatedStyle(() => ({
    transform: [{ translateX: interpolate(shown.value, [0, whenOpen], [from * width, 0], Extrapolation.CLAMP) }],
  }))
  return (
    <Animated.View style={[{ width }, movement]}>
      <DefaultButton onPress={onPress} style={[styles.button, { backgroundColor: color }]}>
        <Text style={styles.title}>{title}</Text>
      </DefaultButton>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  button: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { ...FONTS.SFProText400, color: COLORS.white, fontSize: 16, padding: 10 },
})
