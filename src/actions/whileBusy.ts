import type { PayloadAction } from '@reduxjs/toolkit'
import type { AppDispatch } from '@/store/rootStore'

/** Keeps a busy flag up until the last of the requests that share it has ended. */
export function whileBusy(setFlag: (busy: boolean) => PayloadAction<boolean>) {
  let running = 0
  return async <Result>(dispatch: AppDispatch, work: () => Promise<Result>) => {
    running++
    dispatch(setFlag(true))
    try {
      return await work()
    } finally {
      running--
      if (running === 0) dispatch(setFlag(false))
    }
  }
}
