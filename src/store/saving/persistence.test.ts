import { configureStore } from '@reduxjs/toolkit'
import { crashMark } from '@/platform/storage/crashMark'
import { keyValueStore } from '@/platform/storage/keyValueStore'
import { lastWords } from '@/platform/storage/lastWords'
import { protectedStore } from '@/platform/storage/protectedStore'
import { setCurrentPassword } from '@/store/account'
import { setSearchFocus } from '@/store/home'
import { fillEntry, openEntry } from '@/store/kelpaStore'
import { setMentionText } from '@/store/mention'
import { setPostList } from '@/store/post'
import { setProductList } from '@/store/product'
import { restoreState, rootReducer } from '@/store/rootReducer'
import { setCurrentRouter } from '@/store/router'
import { setLoginStatus, setTokenInfo } from '@/store/userInfo'
import type { Pagination } from '@/types/common'
import { product } from '@/utils/answers/product'
import { createPersistor } from './persistence'

jest.mock('expo-secure-store', () => {
  const values = new Map<string, string>()
  return {
    getItemAsync: async (key: string) => values.get(key) ?? null,
    setItemAsync: async (key: string, text: string) => void values.set(key, text),
  }
})

// as in a browser
jest.mock('@/platform/storage/lastWords', () => ({ lastWords: { onClose: jest.fn(), take: jest.fn() } }))

afterEach(async () => {
  jest.useRealTimers()
  jest.restoreAllMocks()
  await keyValueStore.remove(await keyValueStore.keys())
})

/** The app as it comes up on this device. */
async function start() {
  const store = configureStore({
    reducer: rootReducer,
    middleware: standard => standard({ serializableCheck: false, immutableCheck: false }),
  })
  const persistor = createPersistor(store)
  await persistor.restored
  crashMark.write(0)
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

test('a start finds no flag of a request or a longer step up, in whatever slice', async () => {
  const { store } = await start()
  const raised = Object.entries(store.getState()).map(([slice, fields]) => {
    const flags = Object.entries(fields).flatMap(([field, value]) => (value === false ? [[field, true]] : []))
    return [`root/${slice}`, JSON.stringify(Object.fromEntries(flags))] as [string, string]
  })
  await keyValueStore.setMany([...raised, ['root/kelpaStore', '{"fetchingTabProductList":{"women":true}}']])

  const state = (await start()).store.getState()
  expect(state.post.postListDone).toBe(true)
  expect(state.kelpaStore.fetchingTabProductList).toEqual({})
  const stillUp = Object.values(state).flatMap(fields =>
    Object.entries(fields).flatMap(([field, value]) => (value === true ? [field] : [])),
  )
  // A name like `savingPosts` needs a rule in `savedFields`; a lasting flag that only sounds busy is named here.
  expect(stillUp.filter(field => /ing(?![a-z])/i.test(field))).toEqual([])
})

test.each([
  ['no JSON', '{"prevRoute":'],
  ['a text in place of the record', '"root"'],
  ['nothing', 'null'],
  ['fields of other kinds', '{"prevRoute":{},"currentRouter":[],"tokenInfoData":null,"userInfoData":[]}'],
  ['the slice of an older build', '{"prevRoute":"Home","gone":1}'],
])('a damaged or older text opens the app: %s', async (_, text) => {
  await keyValueStore.setMany([
    ['root/router', text],
    ['root/userInfo', text],
    ['root/home/billSummaryData', text],
    ['root/gone', text],
  ])
  const { store, persistor } = await start()
  expect(store.getState()).toMatchObject({
    router: { currentRouter: '' },
    userInfo: { loginStatus: 'NONE', tokenInfoData: {}, userInfoData: {} },
  })

  store.dispatch(setCurrentRouter('Data'))
  await persistor.flush()
  expect((await start()).store.getState().router.currentRouter).toBe('Data')
})

test('a device that refuses to be read is asked again, and kept as it is while it does', async () => {
  const first = await start()
  first.store.dispatch(setLoginStatus('USERNAME_SIGN_IN'))
  await first.persistor.flush()
  const status = async () => (await start()).store.getState().userInfo.loginStatus

  const read = jest.spyOn(keyValueStore, 'getAllUnder').mockRejectedValueOnce(new Error('database is locked'))
  expect(await status()).toBe('USERNAME_SIGN_IN')

  read.mockRejectedValue(new Error('database is locked'))
  const unread = await start()
  unread.store.dispatch(setLoginStatus('ANONYMOUS'))
  await unread.persistor.flush()
  read.mockRestore()
  expect(await status()).toBe('USERNAME_SIGN_IN')
})

test('a slice that an earlier build kept in one text is taken over', async () => {
  await keyValueStore.set('root/router', '{"currentRouter":"Earnings","prevRoute":"Home"}')
  const { store, persistor } = await start()
  store.dispatch(setCurrentRouter('BIO'))
  await persistor.flush()
  expect((await start()).store.getState().router).toMatchObject({ currentRouter: 'BIO', prevRoute: 'Home' })
})

test('a change writes nothing but the field it changed', async () => {
  const { store, persistor } = await start()
  const setMany = jest.spyOn(keyValueStore, 'setMany')
  store.dispatch(setCurrentRouter('BIO'))
  await persistor.flush()
  expect(setMany.mock.calls).toEqual([[[['root/router/currentRouter', '"BIO"']]]])
})

test('a write that takes long is waited for, not asked about, and what has changed meanwhile follows', async () => {
  const { store } = await start()
  jest.useFakeTimers({ doNotFake: ['setImmediate'] })
  const { setMany } = keyValueStore
  let goOn = () => {}
  const busy = new Promise<void>(resolve => {
    goOn = resolve
  })
  jest.spyOn(keyValueStore, 'setMany').mockImplementationOnce(texts => busy.then(() => setMany(texts)))
  const timersRun = async () => {
    jest.runAllTimers()
    await new Promise(setImmediate)
  }

  store.dispatch(setCurrentRouter('BIO'))
  await timersRun()
  store.dispatch(setCurrentRouter('Earnings'))
  await timersRun()
  expect(jest.getTimerCount()).toBe(0)
  expect(await savedTexts()).toBe('')
  goOn()
  await new Promise(setImmediate)
  await timersRun()
  expect(await savedTexts()).toContain('Earnings')
})

test('what the device refuses keeps nothing else from it, and is written later', async () => {
  const { store, persistor } = await start()
  const { setMany } = keyValueStore
  jest.spyOn(protectedStore ?? fail(), 'set').mockRejectedValueOnce(new Error('locked'))
  const refusal = jest.spyOn(keyValueStore, 'setMany').mockImplementation(async texts => {
    if (texts.some(([key]) => key.includes('postList'))) throw new Error('full')
    await setMany(texts)
  })
  store.dispatch(setTokenInfo({ access_token: 'secret-token' }))
  store.dispatch(setPostList({ data: [] }))
  store.dispatch(setLoginStatus('ANONYMOUS'))
  await persistor.flush()
  expect((await start()).store.getState()).toMatchObject({
    userInfo: { loginStatus: 'ANONYMOUS' },
    post: { postList: {} },
  })

  refusal.mockRestore()
  await persistor.flush()
  expect((await start()).store.getState()).toMatchObject({
    userInfo: { tokenInfoData: { access_token: 'secret-token' } },
    post: { postList: { data: [] } },
  })
})

test('after two crashed starts only the session and the unsent edits are taken from the device', async () => {
  const first = await start()
  first.store.dispatch(setCurrentRouter('Earnings'))
  first.store.dispatch(setLoginStatus('USERNAME_SIGN_IN'))
  first.store.dispatch(setTokenInfo({ access_token: 'secret-token' }))
  await first.persistor.flush()
  crashMark.write(2)

  const third = await start()
  expect(third.store.getState()).toMatchObject({
    router: { currentRouter: '' },
    userInfo: { loginStatus: 'USERNAME_SIGN_IN', tokenInfoData: { access_token: 'secret-token' } },
  })
  third.store.dispatch(setSearchFocus(true))
  await third.persistor.flush()
  expect((await start()).store.getState().router.currentRouter).toBe('')
})

test('a page that closes right after a log-out leaves nothing of the account to the next start', async () => {
  const { store, persistor } = await start()
  store.dispatch(setTokenInfo({ access_token: 'secret-token', user_id: 'u-ana' }))
  store.dispatch(setLoginStatus('USERNAME_SIGN_IN'))
  store.dispatch(setCurrentRouter('Earnings'))
  await persistor.flush()
  store.dispatch(setLoginStatus('ANONYMOUS'))
  const { onClose, take } = jest.mocked(lastWords ?? fail())
  take.mockReturnValueOnce(onClose.mock.lastCall?.[0]() ?? '')

  const { userInfo, router } = (await start()).store.getState()
  expect([userInfo.loginStatus, router.currentRouter]).toEqual(['ANONYMOUS', ''])
})

test('of the products that were opened only the last ones are kept, without what was recommended', async () => {
  const first = await start()
  for (let number = 0; number < 25; number++) {
    const item = product({ sku: { skuProductId: `${99 - number}` } })
    first.store.dispatch(openEntry({ item, index: 0, from: 'KELPA_STORE', openedAt: number }))
    first.store.dispatch(
      fillEntry({ key: item.sku.skuProductId, inAppBrowser: true, recommendData: { data: [product({})] } }),
    )
  }
  const held = Object.values(first.store.getState().kelpaStore.recommendMap)
  expect(held.filter(({ recommendData }) => recommendData.data)).toHaveLength(20)
  await first.persistor.flush()

  const { recommendMap } = (await start()).store.getState().kelpaStore
  expect(Object.keys(recommendMap)).toHaveLength(20)
  expect(recommendMap['75']).toMatchObject({ productItem: { item: { inAppBrowser: true } }, recommendData: {} })
  expect(recommendMap['75']?.recommendData.data).toBeUndefined()
})

test('of a long feed and of many pictures the device keeps a part', async () => {
  const first = await start()
  const data = Array.from({ length: 600 }, (_, row) => product({ sku: { skuProductId: `${row}` } }))
  const imageDictionaries = Object.fromEntries(data.map((_, number) => [`picture${number}`, 'cover' as const]))
  first.store.dispatch(restoreState({ ...first.store.getState(), imageSlice: { imageDictionaries } }))
  first.store.dispatch(setProductList({ data, pagination: { cursor: 'page38' } as Pagination }))
  await first.persistor.flush()

  const { product: feed, imageSlice } = (await start()).store.getState()
  expect(feed.productList).toEqual({ data: data.slice(0, 64) })
  expect(Object.keys(imageSlice.imageDictionaries)).toHaveLength(500)
  expect(imageSlice.imageDictionaries).toHaveProperty('picture599')
})
