import { requestFailure } from '@/core/client/requestFailure'
import { tellFailure } from '@/core/messages/tellFailure'
import { rootStore } from '@/store/rootStore'
import { getPostList } from './bio/post'
import { whileLoading } from './whileLoading'

/** What is being added at the moment, by ids that nothing else has. */
const underWay = new Map<string, Promise<unknown>>()

/**
 * Adds what is not on its way already: neither a second press nor another visit makes anything twice, they only wait
 * for the first. A failure is told.
 */
export async function addOnce<Item>(
  items: Item[],
  idOf: (item: Item) => string,
  add: (items: Item[]) => Promise<void>,
) {
  const added = items.filter(item => !underWay.has(idOf(item)))
  if (added.length) {
    const adding = add(added)
      .catch(error => {
        const failure = requestFailure(error)
        rootStore.dispatch(tellFailure(failure))
        if (failure.isGone) void rootStore.dispatch(getPostList())
      })
      .finally(() => {
        for (const item of added) underWay.delete(idOf(item))
      })
    for (const item of added) underWay.set(idOf(item), adding)
  }
  await whileLoading(() => Promise.all(items.map(item => underWay.get(idOf(item)))))
}
