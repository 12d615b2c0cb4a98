import type { Store } from '@reduxjs/toolkit'
import { keyValueStore } from '@/platform/storage/keyValueStore'
import { protectedStore } from '@/platform/storage/protectedStore'
import { onLeave } from '@/platform/system/onLeave'
import { type RootState, restoreState } from './rootReducer'

type SliceKey = keyof RootState
type Fields = Record<string, unknown>

/** Each slice has a text of its own: writing the whole state at every change would be felt. */
const FOLDER = 'root/'
const TOKENS_KEY = 'tokens'
/** Changes within this time share one write. */
const WRITE_DELAY = 200

const TOKEN_FIELDS = ['tokenInfoData', 'anonymousTokenInfo']

/** Fields that never reach the saved record. */
const UNSAVED: Partial<Record<SliceKey, string[]>> = {
  account: [
    'currentPassword',
    'newPassword',
    'confirmPassword',
    'currentErrorLock',
    'newErrorLock',
    'confirmErrorLock',
  ],
  userInfo: protectedStore ? TOKEN_FIELDS : [],
}

const isRecord = (value: unknown): value is Fields => typeof value === 'object' && value !== null

const without = (slice: Fields, fields: string[]) =>
  Object.fromEntries(Object.entries(slice).filter(([field]) => !fields.includes(field)))

const isBusyFlag = (field: string) => /^fetching|Fetching(LoadMore)?$/.test(field)

/** A request that was running when the app was closed will never lower its flag. */
const lowered = (value: unknown) => (isRecord(value) ? {} : false)

function restoredSlice(initial: Fields, saved: Fields): Fields {
  const slice = { ...initial }
  for (const [field, value] of Object.entries(saved)) {
    // A damaged field would break every screen that reads it.
    if (isRecord(initial[field]) && !isRecord(value)) continue
    slice[field] = isBusyFlag(field) ? lowered(value) : value
  }
  return slice
}

function parseRecord(text: string | null | undefined): Fields {
  try {
    const record: unknown = JSON.parse(text ?? '{}')
    return isRecord(record) ? record : {}
  } catch {
    return {}
  }
}

export interface Persistor {
  /** Done once the state that the device kept is in the store; it never fails. */
  restored: Promise<void>
  /** Writes what has changed and is done when the device holds it. */
  flush: () => Promise<void>
}

/** Keeps the root state on the device: restores it once, then saves every change. */
export function createPersistor(store: Store<RootState>): Persistor {
  const initialState = store.getState()
  const savedKeys = (Object.keys(initialState) as SliceKey[]).filter(key => key !== 'mention')
  let savedState = initialState
  let savedTokens = ''
  let timer: ReturnType<typeof setTimeout> | undefined
  let writing: Promise<void> | undefined

  async function writeTokens({ userInfo }: RootState) {
    const { tokenInfoData, anonymousTokenInfo } = userInfo
    const text = JSON.stringify({ tokenInfoData, anonymousTokenInfo })
    if (text === savedTokens) return
    await protectedStore?.set(TOKENS_KEY, text)
    savedTokens = text
  }

  async function writeChanges() {
    while (store.getState() !== savedState) {
      const state = store.getState()
      const changedKeys = savedKeys.filter(key => state[key] !== savedState[key])
      try {
        if (protectedStore) await writeTokens(state)
        await keyValueStore.setMany(
          changedKeys.map(key => [FOLDER + key, JSON.stringify(without(state[key], UNSAVED[key] ?? []))]),
        )
      } catch {
        return // the next change tries again
      }
      savedState = state
    }
  }

  function flush() {
    clearTimeout(timer)
    timer = undefined
    writing ??= writeChanges().finally(() => {
      writing = undefined
    })
    return writing
  }

  async function restore() {
    const [texts, tokens] = await Promise.all([
      keyValueStore.getAllUnder(FOLDER).catch(() => ({}) as Record<string, string>),
      protectedStore?.get(TOKENS_KEY).catch(() => null),
    ])
    const slices = savedKeys.map(key => {
      const saved = parseRecord(texts[key])
      // A phone may keep the tokens of an app that was removed; those are nobody's.
      if (key === 'userInfo' && texts[key]) Object.assign(saved, parseRecord(tokens))
      return [key, restoredSlice(initialState[key], saved)]
    })
    savedState = { ...initialState, ...Object.fromEntries(slices) }
    store.dispatch(restoreState(savedState))
  }

  const restored = restore().then(() => {
    store.subscribe(() => {
      timer ??= setTimeout(flush, WRITE_DELAY)
    })
    onLeave(() => void flush())
  })

  return { restored, flush: () => restored.then(flush) }
}
