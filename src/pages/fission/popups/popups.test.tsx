import { NavigationContainer, NavigationContext } from '@react-navigation/native'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { Provider } from 'react-redux'
import { showActivityPop } from '@/actions/fission/activityPop'
import { _get, _post } from '@/core/client/client'
import {
  clearPopInfo,
  setClickFromStatus,
  setCurrentActivityStatus,
  setGetCurrentQuestionSatus,
  setGiftPicStatus,
  setNeedFirstPop,
  setPopDetailGroup,
  setQuestionDetail,
} from '@/store/activityPop'
import { rootStore } from '@/store/rootStore'
import { setLoginStatus } from '@/store/userInfo'
import type { PopId } from '@/types/activityPop'
import { RequestError } from '@/utils/RequestError'
import type { Reader } from '@/utils/read'
import { ActivityPop } from './ActivityPop'
import { PopMessage } from './PopMessage'

jest.mock('@/core/client/client')
jest.mock('@/components/overlays/Dialog', () => ({
  Dialog: jest.requireActual('@/components/overlays/DialogBox').DialogBox,
}))

const answers: Record<string, object> = {
  banner: { totalReward: '30', signUpReward: '5' },
  question: { items: [{ title: 'TikTok', socialTraffic: 2 }, { title: 'Blog' }] },
  questionStatus: { needAnswer: 1 },
}

const { dispatch, getState } = rootStore
const opened = jest.fn()
const root = { dispatch: opened, getState: () => ({ routeNames: ['Fission'] }) }
const navigation = { navigate: opened, isFocused: () => true, addListener: () => () => {}, getParent: () => root }

function show(piece: ReactElement) {
  render(
    <Provider store={rootStore}>
      <NavigationContainer>
        <NavigationContext.Provider value={navigation as never}>{piece}</NavigationContext.Provider>
      </NavigationContainer>
    </Provider>,
  )
}

const open = (id: PopId) => act(async () => void dispatch(showActivityPop(id)))
const press = (name: string) => act(async () => fireEvent.press(screen.getByRole('button', { name })))

beforeEach(() => {
  jest.clearAllMocks()
  const answer = async ({ apiUrl }: { apiUrl: string }, read?: Reader<unknown>) =>
    read?.({ data: answers[apiUrl.split('/').at(-1) ?? ''] })
  jest.mocked(_get).mockImplementation(answer as never)
  jest.mocked(_post).mockImplementation(answer as never)
  dispatch(clearPopInfo())
  dispatch(setNeedFirstPop(true))
  dispatch(setClickFromStatus(false))
})

test('Home leads from the congratulation over the question to the tasks', async () => {
  show(<ActivityPop />)
  jest.mocked(_get).mockReturnValueOnce(new Promise(() => {}) as never)
  await open('completeSignUp')
  expect(screen.queryByText(/You have earned/)).toBeNull()
  await open('completeSignUp')
  screen.getByText(/You have earned \$5!/)
  await press('Continue')

  expect(screen.getByRole('button', { name: 'Continue' })).toBeDisabled()
  await act(async () => fireEvent.press(screen.getByRole('radio', { name: 'TikTok' })))
  await press('Continue')

  screen.getByText(/BIO Program/)
  await press('Go')
  expect(opened).toHaveBeenCalledWith('Fission')
  expect(getState().activityPop.showActivityPopVisible).toBe(false)
})

test('a guest who takes the invitation comes back to Home; who closes it sees no other', async () => {
  show(<ActivityPop />)
  await open('firstInvite')
  await press('Sign up NOW!')
  expect(opened).toHaveBeenCalledWith('SignUp')
  expect(getState().userInfo.signInJumpTo).toBe('Home')

  await open('firstInvite')
  await press('Close')
  await open('firstInvite')
  expect(getState().activityPop.showActivityPopVisible).toBe(false)
})

test('the choices of the question are asked for until they come', async () => {
  jest.useFakeTimers()
  dispatch(setQuestionDetail([]))
  show(<ActivityPop />)
  for (const _ of ['first', 'second']) jest.mocked(_get).mockRejectedValueOnce(new RequestError('Cut off'))
  await open('goQuestionsPop')
  expect(screen.queryByRole('radio')).toBeNull()
  await act(() => jest.advanceTimersByTimeAsync(10_000))
  screen.getByRole('radio', { name: 'TikTok' })
  jest.useRealTimers()
})

test('who came by the present has to answer', async () => {
  dispatch(setGetCurrentQuestionSatus(1))
  show(<ActivityPop />)
  await open('goQuestionsPop')
  screen.getByRole('button', { name: 'Close' })
  act(() => void dispatch(setClickFromStatus(true)))
  expect(screen.queryByRole('button', { name: 'Close' })).toBeNull()
})

test('the present tells what is new, and leads to the activity or to what is still owed', async () => {
  jest.useFakeTimers()
  dispatch(setCurrentActivityStatus(true))
  dispatch(setLoginStatus('ANONYMOUS'))
  dispatch(setGiftPicStatus({ imageURL: 'https://media.test/gift.png', directURL: 'Fission' }))
  dispatch(setPopDetailGroup({ msg: 'Earn <b>$30</b> <b>now</b>.', remindType: 1 }))
  dispatch(setGetCurrentQuestionSatus(0))
  show(<PopMessage currentScrollStatus={false} />)
  expect(screen.queryByRole('button')).toBeNull()

  act(() => void dispatch(setLoginStatus('USERNAME_SIGN_IN')))
  expect(screen.queryByText(/Earn/)).toBeNull()
  act(() => jest.advanceTimersByTime(1000))
  expect(screen.getByText('Earn $30 now.')).toBeVisible()

  await press('Reward program')
  expect(opened.mock.calls[0]?.[0].payload.name).toBe('Fission')
  expect(getState().activityPop).toMatchObject({ clickFromStatus: true, showActivityPopVisible: false })

  act(() => void dispatch(setGetCurrentQuestionSatus(1)))
  await press('Reward program')
  expect(getState().activityPop.activityPopId).toBe('completeSignUp')
  expect(screen.queryByText(/Earn/)).toBeNull()
  jest.useRealTimers()
})
