import type { FastifyInstance } from 'fastify'
import type { Retailer } from '@/types/product'
import { numberedPage, type PageQuery } from '../paging'
import type { World } from '../world'
import { shopPage } from './converts'

interface RetailerQuery extends PageQuery {
  method?: Retailer['method']
  query?: string
  sort?: 'DEFAULT' | 'DESC'
}

/** The shops that pay for orders. */
export function retailerService(server: FastifyInstance, world: World) {
  server.get<{ Querystring: RetailerQuery }>('/kelpa/v2/retailers', ({ query }) => {
    const retailers = Object.values(world.retailers)
    const { method } = query
    if (!method) return { data: retailers }

    const words = (query.query ?? '').trim().toLowerCase()
    const found = retailers.filter(({ brandName }) => brandName.toLowerCase().includes(words))
    const ofMethod = (wanted: Retailer['method']) => found.filter(retailer => retailer.method === wanted)
    const counts = { rateCount: ofMethod('Percentage').length, amountCount: ofMethod('Amount').length }

    return {
      data: numberedPage(sorted(ofMethod(method), query.sort), query),
      pagination: {
        // With a total of 0 the app hides both tabs, also the one that has matches.
        total: ofMethod(method).length || found.length,
        count: Number(query.count ?? 15),
        method,
        ...counts,
      },
    }
  })

  server.post<{ Body: { link: string } }>('/kelpa/v2/retailers/search', ({ body }) => ({
    data: Object.values(world.retailers).filter(({ domain }) => domain === shopPage(body.link).domain),
  }))

  server.get('/kelpa/v2/banner/banners', () => ({ data: world.retailerFloors }))
}

const rate = ({ displayCommissionRate }: Retailer) => Number(displayCommissionRate)

const sorted = (retailers: Retailer[], sort: RetailerQuery['sort']) =>
  sort === 'DESC' ? [...retailers].sort((one, other) => rate(other) - rate(one)) : retailers
