import type { QueryOptions } from '@/core/client/RequestOptions'
import { requestFailure } from '@/core/client/requestFailure'
import type { AppDispatch, RootState, Step } from '@/store/rootStore'
import { askAndStore } from './showAtOnce'

type Flag = (isUp: boolean) => Step

/** How the state keeps a list. */
export interface LoadedList<Answer, Place = never> {
  /** The field that holds it, such as `post/postList`; of several in one record each adds its key. */
  name: `${keyof RootState}/${string}`
  /** With the place where a further page begins. */
  store: (answer: Answer, place?: Place) => Step[]
  busy?: Flag
  busyMore?: Flag
  failed?: Flag
}

/** One that comes in pages. A place is a cursor, or the parameters of a numbered page. */
export interface PagedList<Answer, Place = string> extends LoadedList<Answer, Place> {
  /** A further page could not be loaded. */
  failedMore?: Flag
  /** Where the list as it stands goes on, if it does. */
  next: (state: RootState) => Place | '' | false | undefined
  /** The list as it stands with a further page, for `store`. */
  join: (state: RootState, page: Answer) => Answer
}

/** Goes into the request. */
export type AskOptions = Pick<QueryOptions, 'quiet'>

/** Asks for the page at a place, or for the first one. */
type Ask<Answer, Place> = (place?: Place, options?: AskOptions) => Promise<Answer>

/** The newest load of each list, as long as it runs. */
const running = new Map<string, symbol>()

/** What the rows of each list answer. */
const asked = new Map<string, Ask<unknown, never>>()

/** The further page that each list has asked for last. */
const tried = new Map<string, unknown>()

/** Only the newest load of a list changes anything. One that was cancelled just lowers its flag. Gives why it failed. */
async function load<Answer>(
  dispatch: AppDispatch,
  { name, busy, failed }: Pick<LoadedList<Answer>, 'name' | 'busy' | 'failed'>,
  ask: () => Promise<Answer>,
  take: (answer: Answer) => Step[],
) {
  const id = Symbol(name)
  const isNewest = () => running.get(name) === id
  const end = () => {
    if (!isNewest()) return
    running.delete(name)
    if (busy) dispatch(busy(false))
  }
  running.set(name, id)
  if (busy) dispatch(busy(true))
  try {
    // The sign of loading goes with the answer's arrival, not a moment after it.
    const steps = (answer: Answer) => [...take(answer), ...(failed ? [failed(false)] : []), end]
    await dispatch(askAndStore(ask, answer => (isNewest() ? steps(answer) : [])))
  } catch (error) {
    const failure = requestFailure(error)
    if (failed && isNewest() && !failure.isCanceled) dispatch(failed(true))
    return failure
  } finally {
    end()
  }
}

/** Loads a list from its start. Whatever was still loading for it no longer counts. */
export const loadList =
  <Answer, Place = never>(list: LoadedList<Answer, Place>, ask: Ask<Answer, Place>) =>
  (dispatch: AppDispatch) => {
    const { name, busyMore, store } = list
    if (busyMore && running.has(name)) dispatch(busyMore(false))
    // Rows that the device kept from the last run are taken for an answer to the first question.
    if (!asked.has(name)) asked.set(name, ask)
    tried.delete(name)

    return load(dispatch, list, ask, answer => {
      asked.set(name, ask)
      return store(answer)
    })
  }

/** Asks for the next page as the first one was asked for, unless the list is loading or complete. */
export const loadMore =
  <Answer, Place>({ name, busyMore, failedMore, store, next, join }: PagedList<Answer, Place>) =>
  async (dispatch: AppDispatch, getState: () => RootState) => {
    const ask = asked.get(name) as Ask<Answer, Place> | undefined
    const place = next(getState())
    if (!ask || !place || running.has(name)) return

    // A list that was emptied meanwhile does not go on there.
    const take = (page: Answer) => (next(getState()) === place ? store(join(getState(), page), place) : [])
    // While the end of the list is in view, a page that failed is asked for again and again.
    const quiet = tried.get(name) === place
    tried.set(name, place)
    await load(dispatch, { name, busy: busyMore, failed: failedMore }, () => ask(place, { quiet }), take)
  }
