import { configureStore } from '@reduxjs/toolkit'
import { keyValueStore } from '@/platform/storage/keyValueStore'
import { protectedStore } from '@/platform/storage/protectedStore'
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

/** What the device keeps of the state. */
const savedTexts = async () => Object.values(await keyValueStore.getAllUnder('root/')).join()

test('the next start finds the state of the last one, but no toast and no typed password', async () => {
  const first = await start()
  first.store.dispatch(setCurrentRouter('Earnings'))
  first.store.dispatch(setMentionText('Copied'))
  first.store.dispatch(setCurrentPassword('abcd1234'))
  first.store.dispatch(setTokenInfo({ access_token: 'secret-token' }))
  await first.persistor.flush()

  expect(await savedTexts()).toContain('Earnings')
  expect(await savedTexts()).not.toMatch(/abcd1234|secret-token|Copied/)
  expect(await protectedStore?.get('tokens')).toContain('secret-token')

  const state = (await start()).store.getState()
  expect(state.router.currentRouter).toBe('Earnings')
  expect(state.mention.mentionText).toBe('')
  expect(state.account.currentPassword).toBe('')
  expect(state.userInfo.tokenInfoData.access_token).toBe('secret-token')
})

test('a flag that a killed app left up never blocks a list', async () => {
  await keyValueStore.set(
    'root/post',
    JSON.stringify({ fetchingPostList: true, fetchingPostListLoadMore: true, postListDone: true }),
  )
  const { post } = (await start()).store.getState()
  expect(post).toMatchObject({ fetchingPostList: false, fetchingPostListLoadMore: false, postListDone: true })
})

test.each([
  ['no JSON', '{"prevRoute":'],
  ['a text in place of the record', '"root"'],
  ['nothing', 'null'],
  ['a field of another kind', '{"tokenInfoData":null}'],
  ['a slice of an older build', '{"prevRoute":"Home","gone":1}'],
])('a damaged or older record opens the app: %s', async (_, text) => {
  await keyValueStore.setMany([
    ['root/router', text],
    ['root/userInfo', text],
  ])
  const { store, persistor } = await start()
  expect(store.getState()).toMatchObject({
    router: { currentRouter: '' },
    userInfo: { loginStatus: 'NONE', tokenInfoData: {} },
  })

  store.dispatch(setCurrentRouter('Data'))
  await persistor.flush()
  expect((await start()).store.getState().router.currentRouter).toBe('Data')
})

test('a change writes nothing but the slice it changed', async () => {
  const { store, persistor } = await start()
  const setMany = jest.spyOn(keyValueStore, 'setMany')
  store.dispatch(setCurrentRouter('BIO'))
  await persistor.flush()
  expect(setMany.mock.calls).toEqual([[[['root/router', expect.stringContaining('BIO')]]]])
})
