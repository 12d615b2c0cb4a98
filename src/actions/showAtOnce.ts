import { requestFailure } from '@/core/client/requestFailure'
import { tellFailure } from '@/core/messages/tellFailure'
import type { AppDispatch, Step } from '@/store/rootStore'

/** The changes that are on their way to the services, each with its request. */
const underWay = new Map<Step, Promise<unknown>>()

export const hasChangesUnderWay = () => underWay.size > 0

/** Done when the services have answered to all of them. */
export const changesAnswered = () => Promise.allSettled(underWay.values())

/** For each question that waits for its answer, the changes that this may not know. */
const questions = new Set<Set<Step>>()

/**
 * Shows a change before the service has heard of it. If the service refuses, the change is taken back, and the creator
 * hears of it. `change` must be safe to make twice. Tells whether it is done.
 */
export const showAtOnce = (change: Step, undo: Step, send: () => Promise<unknown>) => async (dispatch: AppDispatch) => {
  for (const missed of questions) missed.add(change)
  dispatch(change)
  const request = (async () => send())()
  underWay.set(change, request)
  try {
    await request
    return underWay.delete(change)
  } catch (error) {
    const isForgotten = !underWay.delete(change)
    for (const missed of questions) missed.delete(change)
    const failure = requestFailure(error)
    if (failure.isCanceled || isForgotten) return false
    dispatch(undo)
    dispatch(tellFailure(failure))
    return false
  }
}

/** The same for what shows by itself while it is being sent, such as a picture: a log-out waits for it too. */
export async function whileUnderWay<Result>(send: () => Promise<Result>) {
  const request = send()
  const nothing: Step = () => {}
  underWay.set(nothing, request)
  try {
    return await request
  } finally {
    underWay.delete(nothing)
  }
}

/** Stores an answer, and makes the changes on it again that were not done yet when it was asked for. */
export const askAndStore =
  <Answer>(ask: () => Promise<Answer>, store: (answer: Answer) => Step[]) =>
  async (dispatch: AppDispatch) => {
    const missed = new Set(underWay.keys())
    questions.add(missed)
    try {
      const answer = await ask()
      for (const step of [...store(answer), ...missed]) dispatch(step)
      return answer
    } finally {
      questions.delete(missed)
    }
  }

/** Whoever made them has signed out: nothing of them may show to the next one. */
export function forgetChanges() {
  underWay.clear()
  for (const missed of questions) missed.clear()
}
