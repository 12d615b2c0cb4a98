import { BackHandler } from 'react-native'

/** Apple lets no app close itself: there it stays as it is. */
export const closeApp = () => BackHandler.exitApp()
