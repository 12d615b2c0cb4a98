import { CardStyleInterpolators, type StackNavigationOptions } from '@react-navigation/stack'
import { Platform } from 'react-native'
import type { AnyRouteEntry } from '@/components/screens/RouteEntry'

type TransitionSpec = NonNullable<StackNavigationOptions['transitionSpec']>

const transitionSpec: TransitionSpec = {
  open: {
    animation: 'spring',
    config: {
      stiffness: 2500,
      damping: 1500,
      mass: 5,
      overshootClamping: true,
      restDisplacementThreshold: 0.01,
      restSpeedThreshold: 0.01,
    },
  },
  close: {
    animation: 'spring',
    config: {
      stiffness: 1600,
      damping: 500,
      mass: 0.5,
      overshootClamping: true,
      restDisplacementThreshold: 0.2,
      restSpeedThreshold: 0.2,
    },
  },
}

const now = { animation: 'timing', config: { duration: 0 } } as const
/** For those who want less motion. With no animation at all, the lists of a covered screen would lose their place. */
export const AT_ONCE: TransitionSpec = { open: now, close: now }

/** How a screen without options of its own enters and leaves. */
export function screenOptions(
  { header, transition, backSwipe = true }: AnyRouteEntry,
  gestureEnabled: boolean,
): StackNavigationOptions {
  return {
    gestureEnabled: gestureEnabled && backSwipe,
    gestureDirection: transition ? 'vertical' : 'horizontal',
    cardStyleInterpolator: transition ? CardStyleInterpolators.forVerticalIOS : CardStyleInterpolators.forHorizontalIOS,
    // In a browser the keyboard would still reach what lies below.
    presentation: transition === 'overlay' && Platform.OS !== 'web' ? 'transparentModal' : 'card',
    headerShown: header !== null,
    cardShadowEnabled: true,
    cardOverlayEnabled: true,
    transitionSpec,
  }
}
