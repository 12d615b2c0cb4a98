import { act, renderHook } from '@testing-library/react-native'
import { loginCallBack } from '@/actions/account/session'
import { rootStore } from '@/store/rootStore'
import { useSignInFirst } from './useSignInFirst'

jest.mock('@react-navigation/native', () => ({ useNavigation: () => ({ navigate: jest.fn() }) }))

test('what a guest has begun goes on although her new account leads her away from the screen', () => {
  const save = jest.fn()
  const { result, unmount } = renderHook(() => useSignInFirst(save))
  result.current('dress')
  act(() => {
    void rootStore.dispatch(loginCallBack())
    unmount()
  })
  expect(save).toHaveBeenCalledWith('dress')
})
