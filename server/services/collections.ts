import type { FastifyInstance } from 'fastify'
import type { Id } from '@/types/common'
import type { Collection, FeedEntry } from '@/types/feed'
import { notFound } from '../http/refusals'
import { newId } from '../newId'
import { cutPage } from '../paging'
import { entryFor, pinnedFirst, sourceIdOf } from '../shop'
import type { Account, StoredCollection } from '../world'

interface SentContent {
  type: FeedEntry['type']
  sourceId: Id
  isDeleted?: boolean
}

/** Chosen entries of the shop, under names of their own. */
export function collectionService(server: FastifyInstance) {
  server.get('/kelpa/v2/feeds/collections', ({ account }) => ({
    data: account.collections.map((collection): Collection => {
      const { id, name } = collection
      return { id, name, itemCount: entriesOf(account, collection).length }
    }),
  }))

  server.get<{ Querystring: { id?: Id; count?: string; cursor?: string } }>(
    '/kelpa/v2/feeds/collection',
    ({ account, query }) => {
      const collection = account.collections.find(({ id }) => id === query.id)
      if (query.id && !collection) throw notFound('This collection')
      const entries = collection ? entriesOf(account, collection) : []
      const { data, cursor } = cutPage(
        entries,
        ({ uniqueCode }) => uniqueCode ?? '',
        Number(query.count ?? 10),
        query.cursor,
      )
      return { data: { id: collection?.id ?? '', data }, page: { cursor, total: entries.length } }
    },
  )

  server.post<{ Body: { id?: Id; name: string } }>('/kelpa/v2/feeds/collection', ({ account, body: { id, name } }) => {
    if (id) {
      findCollection(account, id).name = name
      return { id }
    }
    const collection: StoredCollection = { id: newId('collection'), name, contents: [] }
    account.collections.unshift(collection)
    return { id: collection.id }
  })

  server.post<{ Body: { id: Id; data: SentContent[] } }>(
    '/kelpa/v2/feeds/collection/content',
    ({ account, body: { id, data } }) => {
      const collection = findCollection(account, id)
      const isSame = (one: SentContent) => (other: SentContent) =>
        one.type === other.type && one.sourceId === other.sourceId
      const removed = data.filter(({ isDeleted }) => isDeleted)
      const added = data.filter(content => !content.isDeleted && !collection.contents.some(isSame(content)))

      // Pages that the app never loaded are not in its list: what it doesn't name stays.
      collection.contents = [
        ...added.map(({ type, sourceId }) => ({ type, sourceId, uniqueCode: newId('content'), isTop: false })),
        ...collection.contents.filter(content => !removed.some(isSame(content))),
      ]
      return {}
    },
  )

  server.post<{ Body: { ids: Id[] } }>('/kelpa/v2/feeds/collection/sort', ({ account, body: { ids } }) => {
    account.collections.sort((one, other) => ids.indexOf(one.id) - ids.indexOf(other.id))
    return {}
  })

  server.post<{ Body: { id: Id | 0; sourceId: Id; isTop: boolean; type: 'Feed' | 'Collection' } }>(
    '/kelpa/v2/feeds/collection/top',
    ({ account, body: { id, sourceId, isTop, type } }) => {
      const pinned =
        type === 'Feed'
          ? account.feed.find(entry => entry.id === sourceId)
          : findCollection(account, `${id}`).contents.find(({ uniqueCode }) => uniqueCode === sourceId)
      if (!pinned) throw notFound('This entry')
      pinned.isTop = isTop
      return {}
    },
  )

  server.delete<{ Params: { id: Id } }>('/kelpa/v2/feeds/collection/:id', ({ account, params }) => {
    account.collections = account.collections.filter(({ id }) => id !== params.id)
    return {}
  })

  server.delete<{ Params: { id: Id; sourceId: Id } }>(
    '/kelpa/v2/feeds/collection/content/:id/:sourceId',
    ({ account, params }) => {
      const collection = findCollection(account, params.id)
      collection.contents = collection.contents.filter(({ sourceId }) => sourceId !== params.sourceId)
      return {}
    },
  )
}

function findCollection(account: Account, id: Id) {
  const collection = account.collections.find(collection => collection.id === id)
  if (!collection) throw notFound('This collection')
  return collection
}

/** What left the shop has left its collections too. */
export function entriesOf(account: Account, { contents }: StoredCollection): FeedEntry[] {
  const keyOf = (type: string, sourceId: Id) => `${type} ${sourceId}`
  // A product may stand in the shop twice: its newest entry, the first one, counts.
  const inShop = new Map([...account.feed].reverse().map(entry => [keyOf(entry.type, sourceIdOf(entry)), entry]))
  return pinnedFirst(contents).flatMap(content => {
    const entry = inShop.get(keyOf(content.type, content.sourceId))
    return entry ? [{ ...entryFor(account, entry), uniqueCode: content.uniqueCode, isTop: content.isTop }] : []
  })
}
