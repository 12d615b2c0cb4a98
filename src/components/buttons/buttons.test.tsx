import { NavigationContainerRefContext } from '@react-navigation/native'
import { fireEvent, render, screen } from '@testing-library/react-native'
import type { ComponentProps, ReactElement } from 'react'
import { Provider } from 'react-redux'
import { setCurrentEditorPlatformPosition } from '@/store/editorPosition'
import { rootStore } from '@/store/rootStore'
import { type LoginStatus, setLoginStatus } from '@/store/userInfo'
import { IconButton } from './IconButton'
import { InputButton } from './InputButton'
import { TextButton } from './TextButton'

const navigate = jest.fn()
const onPress = jest.fn()
beforeEach(() => jest.clearAllMocks())

function press(button: ReactElement) {
  const root = { navigate } as unknown as ComponentProps<typeof NavigationContainerRefContext>['value']
  render(
    <Provider store={rootStore}>
      <NavigationContainerRefContext.Provider value={root}>{button}</NavigationContainerRefContext.Provider>
    </Provider>,
  )
  fireEvent.press(screen.getByRole('button'))
}

test.each<[LoginStatus, string]>([
  ['NONE', 'SignIn'],
  ['ANONYMOUS', 'SignIn'],
  ['USERNAME_SIGN_IN', 'the action'],
  ['APPLE_SIGN_IN', 'the action'],
])('a press that needs an account, with status %s, leads to %s', (status, goal) => {
  rootStore.dispatch(setLoginStatus(status))
  press(<TextButton color="black" title="Save" auth onPress={onPress} />)
  expect(navigate.mock.calls).toEqual(goal === 'SignIn' ? [['SignIn']] : [])
  expect(onPress).toHaveBeenCalledTimes(goal === 'SignIn' ? 0 : 1)
})

test.each<[string, () => ReactElement, boolean, boolean]>([
  ['a button of the page', () => <TextButton color="black" title="Save" onPress={onPress} />, true, true],
  ['a button around its children', () => <TextButton color="black" childrenInclude onPress={onPress} />, true, false],
  ['a field', () => <InputButton title="Name" onPress={onPress} />, true, false],
  ['an icon', () => <IconButton accessibilityLabel="Edit" onPress={onPress} />, true, false],
  [
    'a disabled icon of the header',
    () => <IconButton accessibilityLabel="Back" from="navigation" disabled onPress={onPress} />,
    false,
    true,
  ],
])('%s in the editor and in its preview', (_, draw, actsInEditor, actsInPreview) => {
  for (const [position, acts] of [
    ['EDITOR', actsInEditor],
    ['PREVIEW', actsInPreview],
  ] as const) {
    onPress.mockClear()
    rootStore.dispatch(setCurrentEditorPlatformPosition(position))
    press(draw())
    expect(onPress).toHaveBeenCalledTimes(acts ? 1 : 0)
    screen.unmount()
  }
})
