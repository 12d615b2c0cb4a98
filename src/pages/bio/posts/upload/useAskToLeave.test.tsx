import { NavigationContext } from '@react-navigation/native'
import { renderHook } from '@testing-library/react-native'
import type { ReactNode } from 'react'
import { Alert } from 'react-native'
import { useAskToLeave } from './useAskToLeave'

test.each([
  ['leaves the screen', true],
  ['leads nowhere once the screen has gone, since a phone keeps its alert', false],
])('"Sure" %s', (_, isInFront) => {
  const screen = { isFocused: () => isInFront, goBack: jest.fn() }
  jest.spyOn(Alert, 'alert').mockImplementation((_title, _text, buttons) => buttons?.at(-1)?.onPress?.())
  const { result: ask } = renderHook(useAskToLeave, {
    wrapper: ({ children }: { children: ReactNode }) => (
      <NavigationContext.Provider value={screen as never}>{children}</NavigationContext.Provider>
    ),
  })
  ask.current()
  expect(screen.goBack).toHaveBeenCalledTimes(isInFront ? 1 : 0)
})
