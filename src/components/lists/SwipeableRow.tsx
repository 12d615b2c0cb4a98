import { type ReactNode, type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import ReanimatedSwipeable, {
  type SwipeableMethods,
  type SwipeableProps,
  SwipeDirection,
} from 'react-native-gesture-handler/ReanimatedSwipeable'
import Animated, { Extrapolation, interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated'
import { DefaultButton } from '@/components/buttons/DefaultButton'
import { Vector } from '@/components/pictures/Vector'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS } from '@/core/look/styles'
import { isKeyboardFocus } from '@/platform/input/isKeyboardFocus'
import { swallowClick } from '@/platform/input/swallowClick'
import { SpokenButtons } from '@/platform/screenReader/SpokenButtons'
import type { VectorIcon } from '@/types/vectorIcon'
import { useOnlyOpenRow } from './useOnlyOpenRow'

const SPRING = { mass: 1, stiffness: 158, damping: 16 }

interface RowButton {
  title?: string
  /** Stands above the title. */
  icon?: VectorIcon
  color?: string
  width: number
  /** The row stays open until it is closed. */
  onPress?: (close: () => void) => void
}

const ARCHIVE: RowButton = { title: 'Archive', color: '#497AFC', width: 100, onPress: close => close() }

interface SwipeableRowProps
  extends Pick<
    SwipeableProps,
    'leftThreshold' | 'rightThreshold' | 'overshootLeft' | 'overshootRight' | 'onSwipeableOpen' | 'onSwipeableClose'
  > {
  /** Offers `close`, `openLeft` and `openRight`. */
  ref?: Ref<Pick<SwipeableMethods, 'close' | 'openLeft' | 'openRight'>>
  /** Given at all, it lets the row be swiped to the right. */
  leftButtonOptions?: object
  /** In place of the "Archive" button. */
  renderLeftActions?: SwipeableProps['renderLeftActions']
  /** One button, or several side by side. */
  rightButtonOptions?: RowButton | RowButton[]
  children: ReactNode
}

/** A row that is swiped aside to uncover its buttons. In a list that reuses its rows it needs its item's key. */
export function SwipeableRow({
  ref,
  leftButtonOptions,
  renderLeftActions,
  rightButtonOptions = [],
  leftThreshold = 30,
  rightThreshold = 40,
  onSwipeableOpen,
  onSwipeableClose,
  children,
  ...swiping
}: SwipeableRowProps) {
  const view = useRef<View>(null)
  const row = useRef<SwipeableMethods>(null)
  const { close, opens, closes } = useOnlyOpenRow(row, view)
  const openLeft = () => row.current?.openLeft()
  const openRight = () => row.current?.openRight()
  useImperativeHandle(ref, () => ({ close, openLeft, openRight }))

  const isDragged = useRef(false)
  const drag = () => {
    isDragged.current = true
  }
  const letGo = (next: () => void) => () => {
    if (isDragged.current) swallowClick()
    isDragged.current = false
    next()
  }

  const isOpen = useRef(false)
  const report = (open: boolean, tell?: (side: SwipeDirection) => void) => (side: SwipeDirection) => {
    isOpen.current = open
    tell?.(side)
  }
  const goAway = useEffectEvent(() => {
    // its list may have stopped scrolling for it
    if (isOpen.current) onSwipeableClose?.(SwipeDirection.RIGHT)
  })
  useEffect(() => () => goAway(), [])

  const buttons = [rightButtonOptions].flat()
  const archive: SwipeableProps['renderLeftActions'] = (_, moved) => (
    <ActionPanel buttons={[ARCHIVE]} {...{ close }} open={openLeft} shown={moved} whenOpen={ARCHIVE.width} from={-1} />
  )
  const rightActions: SwipeableProps['renderRightActions'] = progress => (
    <ActionPanel {...{ buttons, close }} open={openRight} shown={progress} whenOpen={1} from={1} />
  )

  return (
    <View ref={view}>
      <ReanimatedSwipeable
        {...swiping}
        ref={row}
        friction={2}
        animationOptions={SPRING}
        enableTrackpadTwoFingerGesture
        leftThreshold={leftThreshold}
        rightThreshold={rightThreshold}
        onSwipeableOpenStartDrag={drag}
        onSwipeableCloseStartDrag={drag}
        onSwipeableWillOpen={letGo(opens)}
        onSwipeableWillClose={letGo(closes)}
        onSwipeableOpen={report(true, onSwipeableOpen)}
        onSwipeableClose={report(false, onSwipeableClose)}
        renderLeftActions={leftButtonOptions && (renderLeftActions ?? archive)}
        renderRightActions={buttons.length ? rightActions : undefined}
      >
        {children}
        <SpokenButtons
          buttons={buttons.map(({ title = '', onPress }) => ({ title, onPress: () => onPress?.(close) }))}
        />
      </ReanimatedSwipeable>
    </View>
  )
}

interface ActionPanelProps {
  buttons: RowButton[]
  open: () => void
  close: () => void
  /** Grows to `whenOpen` as the row opens. */
  shown: SharedValue<number>
  whenOpen: number
  /** The side that the buttons come from: -1 is the left one. */
  from: -1 | 1
}

function ActionPanel({ buttons, open, close, shown, whenOpen, from }: ActionPanelProps) {
  const panelWidth = buttons.reduce((sum, { width }) => sum + width, 0)
  const movement = useAnimatedStyle(() => ({
    transform: [{ translateX: interpolate(shown.value, [0, whenOpen], [from * panelWidth, 0], Extrapolation.CLAMP) }],
  }))
  return (
    // a keyboard reaches the buttons of a closed row too
    <Animated.View style={[styles.panel, movement]} onFocus={event => isKeyboardFocus(event) && open()} onBlur={close}>
      {buttons.map(({ title = '', icon, color = '#C8C7CD', width, onPress }) => (
        <DefaultButton
          key={title}
          onPress={() => onPress?.(close)}
          style={[styles.button, { width, backgroundColor: color }]}
        >
          {icon && <Vector icon={icon} size={pt(40)} color={COLORS.white} />}
          <Text style={[styles.title, icon && styles.caption]}>{title}</Text>
        </DefaultButton>
      ))}
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  panel: { flexDirection: 'row' },
  button: { alignItems: 'center', justifyContent: 'center' },
  title: { ...FONTS.SFProText400, color: COLORS.white, fontSize: 16, padding: 10 },
  caption: { fontSize: pt(24), padding: pt(8) },
})
