import { _get } from '@/core/client/client'
import { setCurrentActivityStatus, setLocalPopGroup } from '@/store/activityPop'
import { rootStore } from '@/store/rootStore'
import type { BubbleMessage } from '@/types/activityPop'
import type { Reader } from '@/utils/read'
import { homeFocusGetPop } from './giftBubble'

jest.mock('@/core/client/client')

const { dispatch, getState } = rootStore
const known: BubbleMessage = { msg: 'known', remindType: 3 }
const fresh: BubbleMessage = { msg: 'fresh', remindType: 2 }
const always: BubbleMessage = { msg: 'always', remindType: 1 }

/** What shows in each half of a second. */
async function shownAfter(visit: Parameters<typeof homeFocusGetPop>[0], messages: BubbleMessage[]) {
  jest.useFakeTimers()
  jest.mocked(_get).mockImplementation((async (_: object, read: Reader<unknown>) => read({ data: messages })) as never)
  dispatch(setCurrentActivityStatus(true))
  dispatch(setLocalPopGroup([known]))
  void dispatch(homeFocusGetPop(visit))
  const shown: string[] = []
  for (let time = 0; time < 8; time += 0.5) {
    await jest.advanceTimersByTimeAsync(time ? 500 : 1)
    shown.push(getState().activityPop.popDetailGroup.msg?.[0] ?? '-')
  }
  expect(getState().activityPop.localPopGroup).toEqual(messages)
  return shown.join('')
}

test.each([
  ['all', undefined, [known, fresh], 'kkkk-ffff-------'],
  ['what is new', { type: 'focus' }, [known, fresh], 'ffff------------'],
  ['nothing', { type: 'focus' }, [known], '----------------'],
  ['twice what always comes and is new', { type: 'focus' }, [always], 'aaaa-aaaa-------'],
] as const)('the bubble shows %s, each message for two seconds', async (_, visit, messages, shown) => {
  expect(await shownAfter(visit, [...messages])).toBe(shown)
})
