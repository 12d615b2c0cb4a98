import { configureStore } from '@reduxjs/toolkit'
import { keyValueStore } from '@/platform/keyValueStore'
import { protectedStore } from '@/platform/protectedStore'
import { setCurrentPassword } from './account'
import { setMentionText } from './mention'
import { createPersistor } from './persistence'
import { rootReducer } from './rootReducer'
import { setCurrentRouter } from './router'
import { setTokenInfo } from './userInfo'

jest.mock('expo-secure-store', () => {
  const values = new Map<string, string>()
  return {
    getItemAsync: async (key: string) => values.get(key) ?? null,
    setItemAsync: async (key: string, text: string) => void values.set(key, text),
  }
})

/** The app as it comes up on this device. */
async function start() {
  const store = configureStore({ reducer: rootReducer })
  const persistor = createPersistor(store)
  await persistor.restored
  return { store, persistor }
}

const savedRecord = async () => JSON.parse((await keyValueStore.get('root')) ?? '{}')

test('the next start finds the state of the last one, but no toast and no typed password', async () => {
  const first = await start()
  first.store.dispatch(setCurrentRouter('Earnings'))
  first.store.dispatch(setMentionText('Copied'))
  first.store.dispatch(setCurrentPassword('abcd1234'))
  first.store.dispatch(setTokenInfo({ access_token: 'secret-token' }))
  await first.persistor.flush()

  const text = (await keyValueStore.get('root')) ?? ''
  expect(text).not.toContain('abcd1234')
  expect(text).not.toContain('secret-token')
  expect(await protectedStore?.get('tokens')).toContain('secret-token')

  const state = (await start()).store.getState()
  expect(state.router.currentRouter).toBe('Earnings')
  expect(state.mention.mentionText).toBe('')
  expect(state.account.currentPassword).toBe('')
  expect(state.userInfo.tokenInfoData.access_token).toBe('secret-token')
})

test('a flag that a killed app left up never blocks a list', async () => {
  await keyValueStore.set(
    'root',
    JSON.stringify({ post: { fetchingPostList: true, fetchingPostListLoadMore: true, postListDone: true } }),
  )
  const { post } = (await start()).store.getState()
  expect(post).toMatchObject({ fetchingPostList: false, fetchingPostListLoadMore: false, postListDone: true })
})

test.each([
  ['no JSON', '{"router":'],
  ['a text in place of the record', '"root"'],
  ['slices that are none', '{"router":null,"userInfo":[],"home":7}'],
  ['a field of another kind', '{"userInfo":{"tokenInfoData":null}}'],
  ['slices of an older build', '{"router":{"prevRoute":"Home"}}'],
])('a damaged or older record opens the app: %s', async (_, text) => {
  await keyValueStore.set('root', text)
  const { store, persistor } = await start()
  expect(store.getState()).toMatchObject({ router: { currentRouter: '' }, userInfo: { loginStatus: 'NONE' } })

  store.dispatch(setCurrentRouter('Data'))
  await persistor.flush()
  expect((await savedRecord()).router.currentRouter).toBe('Data')
})
