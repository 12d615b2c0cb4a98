import { createContext } from 'react'
import type { View } from 'react-native'

/** Gets the title that can be seen in a layer, and null when that goes. */
export const TitlePlace = createContext<(title: View | null) => void>(() => {})
