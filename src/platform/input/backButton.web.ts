import type { BackButton } from './backButton.types'

/** Each open screen gets an entry in the browser's history, so that its back button leaves the screen, not the app. */
export const connectBackButton: BackButton = navigation => {
  const openScreens = () => {
    const { index = 0, routes } = navigation.getRootState() ?? {}
    const isOtherTab = Boolean(routes?.[0]?.state?.index)
    return index + Number(isOtherTab)
  }

  let entries = 0
  history.replaceState(null, '') // a page that was loaded again starts on the first screen

  navigation.addListener('state', () => {
    const screens = openScreens()
    if (screens < entries) history.go(screens - entries)
    while (entries < screens) history.pushState(++entries, '')
    entries = screens
  })

  window.addEventListener('popstate', ({ state }) => {
    entries = Number(state)
    if (entries < openScreens()) navigation.goBack()
  })
}
