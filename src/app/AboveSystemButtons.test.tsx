import { render, screen } from '@testing-library/react-native'
import { Platform, Text } from 'react-native'
import { SafeAreaInsetsContext, useSafeAreaInsets } from 'react-native-safe-area-context'
import { AboveSystemButtons } from './AboveSystemButtons'

const Rest = () => <Text>{useSafeAreaInsets().bottom} left</Text>

test.each([
  ['android', 48, 48],
  ['android', 24, 0], // the line for gestures lies over the app
  ['ios', 34, 0],
] as const)('on %s, where the system takes %i points, the app ends %i above the edge', (os, bottom, height) => {
  jest.replaceProperty(Platform, 'OS', os)
  render(
    <SafeAreaInsetsContext value={{ top: 24, right: 0, bottom, left: 0 }}>
      <AboveSystemButtons>
        <Rest />
      </AboveSystemButtons>
    </SafeAreaInsetsContext>,
  )
  expect(screen.root).toHaveStyle({ borderBottomWidth: height })
  screen.getByText(`${bottom - height} left`)
})
