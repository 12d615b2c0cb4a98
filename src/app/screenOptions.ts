import { CardStyleInterpolators, type StackNavigationOptions } from '@react-navigation/stack'
import { Platform } from 'react-native'
import type { RouteName } from '@/types/routes'

type TransitionSpec = NonNullable<StackNavigationOptions['transitionSpec']>

const FROM_BELOW: RouteName[] = ['BioPreview', 'AddPostToCollection', 'BioFilter', 'RetailersDetail', 'Profile']
const WITHOUT_BACK_SWIPE: RouteName[] = ['RetailersDetail', 'Profile']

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

/** How a screen without options of its own enters and leaves. */
export function screenOptions(name: RouteName, gestureEnabled: boolean): StackNavigationOptions {
  const isFromBelow = FROM_BELOW.includes(name)
  return {
    gestureEnabled: gestureEnabled && !WITHOUT_BACK_SWIPE.includes(name),
    gestureDirection: isFromBelow ? 'vertical' : 'horizontal',
    cardStyleInterpolator: isFromBelow
      ? CardStyleInterpolators.forVerticalIOS
      : CardStyleInterpolators.forHorizontalIOS,
    // In a browser the keyboard would still reach what lies below.
    presentation: name === 'Profile' && Platform.OS !== 'web' ? 'transparentModal' : 'card',
    headerShown: name !== 'ProductDetail',
    cardShadowEnabled: true,
    cardOverlayEnabled: true,
    transitionSpec,
  }
}
