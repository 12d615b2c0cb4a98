import type { FastifyInstance } from 'fastify'
import type { Id } from '@/types/common'
import type { StoreFloor } from '@/types/floors'
import { withSavedMark } from '../catalogue'
import { notFound } from '../http/refusals'
import { newId } from '../newId'
import { numberedPage, type PageQuery } from '../paging'
import type { Account, World } from '../world'
import { brandsOf } from './products'

/** What the store is arranged by: categories, brands, floors and campaigns; and what was searched for lately. */
export function storeService(server: FastifyInstance, world: World) {
  server.get('/kelpa/v2/categories', () => ({ data: world.categories }))

  server.get<{ Querystring: { cateIds?: string } }>('/kelpa/v2/categories/attributes', ({ query }) => {
    const ids = (query.cateIds ?? '').split('-')
    const values: Record<string, Set<string>> = {}
    for (const { categoryIds, attributes } of Object.values(world.products)) {
      if (!ids.some(id => categoryIds.includes(id))) continue
      for (const [key, offered] of Object.entries(attributes)) {
        values[key] = new Set([...(values[key] ?? []), ...offered])
      }
    }
    return { attributes: Object.entries(values).map(([key, offered]) => ({ key, values: [...offered] })) }
  })

  server.get('/kelpa/v2/brands', () => ({ data: brandsOf(Object.values(world.products)) }))

  server.get('/kelpa/v1/banner/banners', ({ account }) => ({
    data: world.storeFloors.map(floor => floorFor(account, floor)),
  }))
  server.get('/kelpa/v1/banner/feeds/rule', () => ({ title: '' }))

  server.get<{ Params: { id: Id } }>('/kelpa/v1/activitys/:id/tabs', ({ params }) => ({
    data: tabsOf(world, params.id).map(({ id, title }) => ({ id, title })),
  }))
  server.get<{ Params: { id: Id; tabId: Id }; Querystring: PageQuery }>(
    '/kelpa/v1/activitys/:id/tabs/:tabId/products',
    ({ account, params, query }) => {
      const tab = tabsOf(world, params.id).find(({ id }) => id === params.tabId)
      if (!tab) throw notFound('This tab')
      const products = tab.productIds.flatMap(id => world.products[id]?.product ?? [])
      const data = numberedPage(products, query).map(product => ({ product: withSavedMark(account, product) }))
      return { data, pagination: { total: products.length } }
    },
  )

  server.get<{ Querystring: PageQuery }>('/kelpa/v2/productsrecentsearches', ({ account, query }) => ({
    queries: numberedPage(account.searches, query),
  }))
  server.post<{ Body: { query: string } }>('/kelpa/v2/productsrecentsearches', ({ account, body: { query } }) => {
    const others = account.searches.filter(search => search.query !== query)
    account.searches = [{ query, queryId: newId('search') }, ...others]
    return {}
  })
  server.delete('/kelpa/v2/productsrecentsearches', ({ account }) => {
    account.searches = []
    return { queries: [] }
  })
  server.delete<{ Params: { id: Id } }>('/kelpa/v2/productsrecentsearches/:id', ({ account, params }) => {
    account.searches = account.searches.filter(({ queryId }) => queryId !== params.id)
    return {}
  })
}

function tabsOf(world: World, activityId: Id) {
  const tabs = world.activities[activityId]
  if (!tabs) throw notFound('This activity')
  return tabs
}

const floorFor = (account: Account, floor: StoreFloor): StoreFloor => ({
  ...floor,
  ...(floor.products && { products: floor.products.map(({ data }) => ({ data: withSavedMark(account, data) })) }),
})
