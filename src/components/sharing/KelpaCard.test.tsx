import { act, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import { Provider } from 'react-redux'
import { getShareCard } from '@/actions/app/share'
import { _get } from '@/core/client/client'
import { setMentionVisible } from '@/store/mention'
import { rootStore } from '@/store/rootStore'
import { RequestError } from '@/utils/RequestError'
import { KelpaCard } from './KelpaCard'
import type { ShareHandle } from './ShareSheet'

jest.mock('@/core/client/client')
jest.mock('@/components/screens/useWait')
jest.mock('@/actions/app/sharePicture', () => ({ downloadLocalImage: jest.fn() }))

const card = { width: 654, height: 900, subWidth: 0, subHeight: 0, url: 'https://cards.test/1.png' }

async function open(answer: Promise<unknown>) {
  jest.mocked(_get).mockReturnValueOnce(answer as never)
  const dialog = createRef<ShareHandle>()
  render(
    <Provider store={rootStore}>
      <KelpaCard ref={dialog} title="BIO card" from="account" type="BIO" />
    </Provider>,
  )
  await act(async () => dialog.current?.show())
}

test('shows the card once it is drawn', async () => {
  await open(Promise.resolve(card))
  expect(screen.getByText('Save')).toBeVisible()
})

test.each([
  ['fails', () => Promise.reject(new RequestError('offline'))],
  ['has no picture', () => Promise.resolve({ ...card, url: '' })],
])('a card that %s says so, and does not come back with the next one', async (_, answer) => {
  rootStore.dispatch(setMentionVisible(false))
  await open(answer())
  expect(screen.queryByText('BIO card')).toBeNull()
  expect(rootStore.getState().mention.mentionVisible).toBe(true)

  jest.mocked(_get).mockResolvedValueOnce(card as never)
  await act(() => rootStore.dispatch(getShareCard({ type: 'COLLECTION', id: '1' })))
  expect(screen.queryByText('BIO card')).toBeNull()
})
