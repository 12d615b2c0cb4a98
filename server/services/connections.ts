import type { FastifyInstance } from 'fastify'
import type { FeedEntry } from '@/types/feed'
import { Refusal } from '../http/refusals'
import { numberedPage, type PageQuery } from '../paging'
import { pictureOfPost } from '../seed/shop'
import { mediaOf } from '../seed/socialMedia'
import { newPostEntry, setProducts } from '../shop'
import type { Account, DezJob, SocialPlatform, World } from '../world'

/** A login code that belongs to somebody else's account. */
const TAKEN = 'taken'
/** Percent in a second. */
const DEZ_STEP = 20

/** The creator's accounts elsewhere, and what was posted there. */
export function connectionService(server: FastifyInstance, world: World) {
  server.get<{ Querystring: { code?: string } }>('/kelpa/v1/third-party/ig/auth', ({ account, query }) => {
    connect(account, 'Instagram', query.code)
    return { ok: true }
  })

  // The app looks for this line in a page that was made for browsers.
  server.get<{ Querystring: { code?: string } }>('/oauth/tiktok/callback', ({ account, query }, reply) => {
    connect(account, 'Tiktok', query.code)
    return reply.type('text/html').send('<script>var cookies = null || []</script>')
  })

  server.post<{ Body: { type: SocialPlatform } }>('/kelpa/v1/third-party/revoke', ({ account, body: { type } }) => {
    account.user[USER_FIELDS[type]] = ''
    account.socialMedia[type] = []
    return {}
  })

  server.get<{ Params: { platform: SocialPlatform }; Querystring: PageQuery }>(
    '/kelpa/v1/third-party/:platform/medias',
    ({ account, params, query }) => {
      const media = account.socialMedia[params.platform] ?? []
      const seen = Number(query.page ?? 1) * Number(query.count ?? 20)
      return { data: numberedPage(media, query), paging: { hasMore: media.length > seen } }
    },
  )

  server.post<{ Body: { url: string } }>('/kelpa/v1/dez/url/check', ({ body: { url } }) => ({
    isValid: isDezAddress(url),
    username: isDezAddress(url) ? dezNameOf(url) : '',
  }))

  server.post<{ Body: Pick<DezJob, 'url' | 'source'> }>('/kelpa/v1/dez/post/jobs', ({ account, body }) => {
    const { url, source } = body
    const start = { status: 'JobStatusRunning', type: 'JobTypeInit', progress: 0, timeoutForUpdate: false } as const
    const job: DezJob = { url, source, ...start }
    account.dezJob = job
    if (source === 'UserSourceLink') bindDez(account, url)
    goOnImporting(world, account, job)
    return {}
  })

  server.get('/kelpa/v1/dez/user/self', ({ account }) => {
    const job = account.dezJob
    if (!job) return { data: {} }
    const { status, type, progress, source, timeoutForUpdate } = job
    return { data: { latestPostJob: { status, type, progress }, source, timeoutForUpdate } }
  })

  server.post<{ Body: { url: string } }>('/kelpa/v1/dez/url', ({ account, body: { url } }) => {
    if (!isDezAddress(url)) throw new Refusal(3, 'This is not a DEZ page.')
    bindDez(account, url)
    return {}
  })
  server.post('/kelpa/v1/dez/unbind', ({ account }) => {
    Object.assign(account.user, { dezUserName: '', dezUrl: '' })
    delete account.dezJob
    return {}
  })
}

const USER_FIELDS = { Instagram: 'instagramUserName', Tiktok: 'tiktokUserName' } as const

function connect(account: Account, platform: SocialPlatform, code?: string) {
  if (!code || code === TAKEN) throw new Refusal(3, 'This account is connected to another creator.')
  account.user[USER_FIELDS[platform]] = `${account.user.name || 'me'}.${platform === 'Instagram' ? 'ig' : 'tt'}`
  account.socialMedia[platform] = mediaOf(platform)
}

const isDezAddress = (url: string) => url.toLowerCase().includes('dez')
const dezNameOf = (url: string) => url.split(/[/?#]/).findLast(part => part !== '') ?? ''

const bindDez = (account: Account, url: string) =>
  Object.assign(account.user, { dezUserName: dezNameOf(url), dezUrl: url })

/** Whether or not the app asks about it, until it is done or the page is unbound. */
function goOnImporting(world: World, account: Account, job: DezJob) {
  const step = () => {
    if (account.dezJob !== job) return
    job.progress += DEZ_STEP
    if (job.progress < 100) goOnImporting(world, account, job)
    else finishImport(world, account, job)
  }
  setTimeout(step, 1000).unref()
}

function finishImport(world: World, account: Account, job: DezJob) {
  job.status = 'JobStatusDone'
  bindDez(account, job.url)
  const products = Object.values(world.products).map(({ product }) => product)
  const imported = [40, 41, 42].map((number): FeedEntry => {
    const entry = newPostEntry(pictureOfPost(number, 'From DEZ'))
    if (entry.type === 'Post') setProducts(entry.data, products.slice(number % 7, (number % 7) + 2))
    return entry
  })
  account.feed.unshift(...imported)
}
