import { isPlainObject, type Store } from '@reduxjs/toolkit'
import { keyValueStore } from '@/platform/storage/keyValueStore'
import { lastWords } from '@/platform/storage/lastWords'
import { otherTabs } from '@/platform/storage/otherTabs'
import { protectedStore } from '@/platform/storage/protectedStore'
import { onLeave } from '@/platform/system/onLeave'
import { restoreState } from '@/store/rootReducer'
import type { RootState } from '@/store/slices'
import { accountId, isSignedIn } from '@/store/userInfo'
import { sleep } from '@/utils/sleep'
import { type Held, newTexts, parse, readTexts } from './fieldTexts'
import { isIrreplaceable, laidOver, savedFields } from './savedFields'
import { crashedStarts, TOO_MANY } from './startWatch'

/** Each field has a text of its own below it: writing more than what has changed would be felt. */
const FOLDER = 'root/'
const TOKENS_KEY = 'tokens'
/** Changes within this time share one write. */
const WRITE_DELAY = 200
const READ_AGAIN_AFTER = 200

interface Persistor {
  /** Done once the state that the device kept is in the store; it never fails. */
  restored: Promise<void>
  /** Writes what has changed and is done when the device holds it. */
  flush: () => Promise<void>
}

const fieldsOf = (slice: string, record: unknown) =>
  isPlainObject(record)
    ? Object.entries(record).map(([field, value]) => [`${slice}/${field}`, value] as [string, unknown])
    : []

/** Earlier builds kept a slice in one text, under the slice's name. It holds until the first write empties it. */
const savedValues = (held: Map<string, Held>) =>
  [...held].flatMap(([path, { value }]) => {
    const [slice = '', field] = path.split('/')
    if (!field) return fieldsOf(slice, value)
    return held.has(slice) ? [] : [[path, value] as [string, unknown]]
  })

const tokensOf = ({ userInfo: { tokenInfoData, anonymousTokenInfo } }: RootState) =>
  JSON.stringify({ tokenInfoData, anonymousTokenInfo })

const accountOf = ({ userInfo }: RootState) => (isSignedIn(userInfo.loginStatus) ? accountId(userInfo) : undefined)

/** A device that is busy refuses now and then. */
async function patiently<Result>(read: () => Promise<Result>) {
  for (let tries = 0; tries < 2; tries++) {
    try {
      return await read()
    } catch {
      await sleep(READ_AGAIN_AFTER)
    }
  }
  return read()
}

/** Keeps the root state on the device: restores it once, then saves every change. */
export function createPersistor(store: Store<RootState>): Persistor {
  const initialState = store.getState()
  const held = new Map<string, Held>()
  let heldTokens = tokensOf(initialState)
  let heldAccount: string | undefined
  let wasRead = false
  let isDue = false
  let writing: Promise<RootState> | undefined

  /** What could not be read is left as it is, for the next start to find. */
  const mayWrite = () => wasRead && !otherTabs?.areAhead()

  async function restore() {
    const [texts, tokens, crashes] = await Promise.all([
      patiently(() => keyValueStore.getAllUnder(FOLDER)).catch(() => undefined),
      patiently(async () => protectedStore?.get(TOKENS_KEY)).catch(() => null),
      crashedStarts().catch(() => 0),
    ])
    if (!texts) return
    wasRead = true
    for (const [path, value] of savedFields(initialState)) held.set(path, { value, pieces: [] })
    const onDevice = readTexts(texts)
    for (const [path, field] of onDevice) held.set(path, field)

    // A phone may keep the tokens of an app that was removed; those are nobody's.
    const savedTokens = onDevice.size ? fieldsOf('userInfo', parse(tokens ?? '')) : []
    const lastSaid = Object.entries((parse(lastWords?.take() ?? '') ?? {}) as object)
    const written = [...savedValues(onDevice), ...savedTokens]
    const saved = [...written, ...lastSaid]
    const accountIn = (fields: typeof saved) => accountOf(laidOver(initialState, fields))
    // Right after a log-out a page may close before it has taken the account's fields off the device.
    const isOthers = lastSaid.length > 0 && accountIn(saved) !== accountIn(written)
    const takesAll = crashes < TOO_MANY && !isOthers
    const state = laidOver(initialState, takesAll ? saved : saved.filter(([path]) => isIrreplaceable(path)))
    heldTokens = tokensOf(state)
    heldAccount = accountOf(state)
    store.dispatch(restoreState(state))
  }

  /** What would be lost if the device took no more. */
  function unheld() {
    if (!mayWrite()) return ''
    const fields = [...savedFields(store.getState())].filter(
      ([path, value]) => isIrreplaceable(path) && held.get(path)?.value !== value,
    )
    return fields.length ? JSON.stringify(Object.fromEntries(fields)) : ''
  }

  /** Notes what other tabs have put on the device: but for unsent work, none of it may stay for the next account. */
  async function takeStock() {
    lastWords?.take()
    const onDevice = readTexts(await keyValueStore.getAllUnder(FOLDER))
    for (const [path, field] of onDevice) if (!isIrreplaceable(path)) held.set(path, field)
  }

  async function writeTokens(state: RootState) {
    const text = tokensOf(state)
    if (!protectedStore || text === heldTokens) return
    await protectedStore.set(TOKENS_KEY, text)
    heldTokens = text
  }

  /** Each field that the device holds in another form, with its new texts. */
  function changedFields(state: RootState) {
    const fields = savedFields(state)
    const paths = [...new Set([...held.keys(), ...fields.keys()])]
    return paths
      .filter(path => held.get(path)?.value !== fields.get(path))
      .flatMap(path => {
        try {
          return { path, ...newTexts(path, fields.get(path), held.get(path)) }
        } catch {
          return [] // no text can hold it
        }
      })
  }

  async function put(fields: ReturnType<typeof changedFields>) {
    if (!fields.length) return
    await keyValueStore.setMany(fields.flatMap(({ texts }) => texts).map(([key, text]) => [FOLDER + key, text]))
    for (const { path, nowHeld } of fields) held.set(path, nowHeld)
  }

  async function write(state: RootState) {
    if (!mayWrite()) return
    const account = accountOf(state)
    const outdatedTabs = account === heldAccount ? undefined : otherTabs
    if (outdatedTabs) await takeStock().catch(() => {})
    await writeTokens(state).catch(() => {})
    const fields = changedFields(state)
    // What the device refuses waits for the next change, and keeps nothing else from it.
    await put(fields).catch(() => Promise.all(fields.map(field => put([field]).catch(() => {}))))
    outdatedTabs?.startAnew()
    heldAccount = account
  }

  /** One write at a time. Gives the state that the device then holds. */
  function save() {
    writing ??= (async () => {
      const state = store.getState()
      await write(state)
      writing = undefined
      return state
    })()
    return writing
  }

  /** Changes that go on and on, as while a list scrolls, are written now and then, not without a break. */
  function saveSoon() {
    if (isDue) return
    isDue = true
    setTimeout(() => {
      isDue = false
      if (writing) void writing.then(saveSoon)
      else void save()
    }, WRITE_DELAY)
  }

  async function flush() {
    while ((await save()) !== store.getState());
  }

  const restored = restore().then(() => {
    store.subscribe(saveSoon)
    onLeave(() => void flush())
    lastWords?.onClose(unheld)
  })

  return { restored, flush: () => restored.then(flush) }
}
