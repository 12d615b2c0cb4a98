import type { ReactNode } from 'react'
import { GestureHandlerRootView } from 'react-native-gesture-handler'
import { touchStarts } from '@/platform/input/onTouchElsewhere'

export function GestureRoot({ children }: { children: ReactNode }) {
  return <GestureHandlerRootView onTouchStart={touchStarts}>{children}</GestureHandlerRootView>
}
