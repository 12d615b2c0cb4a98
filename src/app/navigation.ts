import { createNavigationContainerRef } from '@react-navigation/native'
import type { Routes } from '@/types/routes'

/** The handle of the whole app's navigation. */
export const navigation = createNavigationContainerRef<Routes>()
