import type { Store } from '@reduxjs/toolkit'
import { keyValueStore } from '@/platform/keyValueStore'
import { onLeave } from '@/platform/onLeave'
import { protectedStore } from '@/platform/protectedStore'
import { type RootState, restoreState } from './rootReducer'

const KEY = 'root'
const TOKENS_KEY = 'tokens'
/** Changes within this time share one write. */
const WRITE_DELAY = 200

type SliceKey = keyof RootState
type Fields = Record<string, unknown>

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

function restoredSlice(initial: Fields, saved: unknown): Fields {
  if (!isRecord(saved)) return initial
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
    const record: unknown = JSON.parse(text ?? '')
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
  const sliceTexts = new Map<string, string>()
  let savedState: Partial<RootState> = {}
  let savedTokens = ''
  let timer: ReturnType<typeof setTimeout> | undefined
  let writing: Promise<void> | undefined

  /** The text of the whole record; only slices that changed are turned into text again. */
  function recordText(state: RootState) {
    for (const key of Object.keys(state) as SliceKey[]) {
      if (key === 'mention' || state[key] === savedState[key]) continue
      sliceTexts.set(key, JSON.stringify(without(state[key], UNSAVED[key] ?? [])))
    }
    savedState = state
    return `{${[...sliceTexts].map(([key, text]) => `${JSON.stringify(key)}:${text}`).join(',')}}`
  }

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
      try {
        if (protectedStore) await writeTokens(state)
        await keyValueStore.set(KEY, recordText(state))
      } catch {
        savedState = {}
        return // the next change tries again
      }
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
    const [record, tokens] = await Promise.all([
      keyValueStore.get(KEY).then(parseRecord, () => ({}) as Fields),
      protectedStore?.get(TOKENS_KEY).then(parseRecord, () => ({}) as Fields),
    ])
    if (tokens && isRecord(record.userInfo)) Object.assign(record.userInfo, tokens)
    const slices = Object.entries(initialState).map(([key, initial]) => [
      key,
      key === 'mention' ? initial : restoredSlice(initial, record[key]),
    ])
    store.dispatch(restoreState(Object.fromEntries(slices)))
  }

  const restored = restore().then(() => {
    store.subscribe(() => {
      timer ??= setTimeout(flush, WRITE_DELAY)
    })
    onLeave(() => void flush())
  })

  return { restored, flush: () => restored.then(flush) }
}
