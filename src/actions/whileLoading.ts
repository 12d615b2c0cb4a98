import { nanoid } from '@reduxjs/toolkit'
import { hideLoading, showLoading } from '@/store/loading'
import { rootStore } from '@/store/rootStore'

const { dispatch, getState } = rootStore

/** For want of an answer nobody is held up longer. */
const LONGEST = 30_000

/** Lays the loading layer over the screen in front while `work` runs. */
export async function whileLoading<Result>(work: () => Promise<Result>) {
  const wait = { id: nanoid(), screen: getState().router.currentRouter }
  const end = () => dispatch(hideLoading(wait))
  dispatch(showLoading(wait))
  const timer = setTimeout(end, LONGEST)
  try {
    return await work()
  } finally {
    clearTimeout(timer)
    end()
  }
}
