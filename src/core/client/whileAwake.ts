import { nanoid } from '@reduxjs/toolkit'
import { activateKeepAwakeAsync, deactivateKeepAwake } from 'expo-keep-awake'

/** Keeps the screen on while `work` runs: a phone that locks itself breaks off what it sends. */
export async function whileAwake<Result>(work: () => Promise<Result>) {
  const tag = nanoid()
  // Some browsers refuse it.
  await activateKeepAwakeAsync(tag).catch(() => {})
  try {
    return await work()
  } finally {
    deactivateKeepAwake(tag).catch(() => {})
  }
}
