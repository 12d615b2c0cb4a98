import Fastify, { type FastifyInstance } from 'fastify'
import { parse } from 'qs'
import { nameOwnOrigin } from './http/addresses'
import { allowOtherOrigins } from './http/cors'
import { type Fault, injectFaults } from './http/faults'
import { demandToken } from './http/logins'
import { Refusal } from './http/refusals'
import { type LoggedRequest, logRequests } from './http/requestLog'
import { type SeedName, seedWorld } from './seed/seedWorld'
import { accountService } from './services/account'
import { activityService } from './services/activity'
import { billService } from './services/bill'
import { bioService } from './services/bio'
import { bootcampService } from './services/bootcamp'
import { collectionService } from './services/collections'
import { connectionService } from './services/connections'
import { convertService } from './services/converts'
import { feedService } from './services/feed'
import { mediaStoreService, pictureService } from './services/mediaStore'
import { metricsService, olderMetricsService } from './services/metrics'
import { pageService } from './services/pages'
import { productService } from './services/products'
import { profileService } from './services/profile'
import { remoteStorageService } from './services/remoteStorage'
import { retailerService } from './services/retailers'
import { staticFileService } from './services/staticFiles'
import { storeService } from './services/store'
import { templateService } from './services/templates'
import { trackingService } from './services/tracking'
import { userService } from './services/user'
import { versionService } from './services/version'
import { testControls } from './testControls'
import type { World } from './world'

type Service = (server: FastifyInstance, world: World) => void

interface ServiceGroup {
  /** Their base address in the settings. */
  prefix: string
  /** Anybody may ask these; all others want the token of an account or a guest. */
  isOpen?: boolean
  members: Service[]
}

const services: ServiceGroup[] = [
  { prefix: '/services/account', isOpen: true, members: [accountService] },
  { prefix: '/services/user', members: [userService] },
  {
    prefix: '/services/main',
    members: [
      profileService,
      versionService,
      remoteStorageService,
      mediaStoreService,
      feedService,
      collectionService,
      productService,
      convertService,
      storeService,
      retailerService,
      billService,
      bootcampService,
      olderMetricsService,
    ],
  },
  { prefix: '/services/main', isOpen: true, members: [trackingService] },
  { prefix: '/services/bio', members: [templateService, bioService, connectionService, metricsService] },
  { prefix: '/services/activity/kelpa/v1/activitycenter', members: [activityService] },
  { prefix: '/services/static', isOpen: true, members: [staticFileService] },
  { prefix: '/pages', isOpen: true, members: [pageService] },
  { prefix: '', isOpen: true, members: [pictureService] },
]

const MEGABYTE = 1024 * 1024

/** One world of its own: all services with their state, and the controls for tests. */
export function createServer(seed?: SeedName) {
  const server = Fastify({
    trustProxy: true,
    forceCloseConnections: true,
    bodyLimit: 20 * MEGABYTE,
    routerOptions: { querystringParser: text => parse(text) },
  })
  // The app's requests without a body name its type all the same.
  server.addContentTypeParser('application/json', { parseAs: 'string' }, async (_request: unknown, text: string) =>
    text ? JSON.parse(text) : {},
  )
  const world = seedWorld(seed)
  const log: LoggedRequest[] = []
  const faults: Fault[] = []

  allowOtherOrigins(server)
  logRequests(server, log)
  injectFaults(server, faults)
  nameOwnOrigin(server)
  answerFailures(server)

  for (const { prefix, isOpen, members } of services) {
    server.register(
      async scope => {
        if (!isOpen) scope.addHook('preHandler', demandToken(world))
        for (const service of members) service(scope, world)
      },
      { prefix },
    )
  }
  server.get('/services/ip', () => ({ ip: '203.0.113.7' }))
  server.register(async scope => testControls(scope, { world, log, faults }), { prefix: '/_test' })

  return { server, world }
}

function answerFailures(server: FastifyInstance) {
  server.setErrorHandler((error: Error & { statusCode?: number }, request, reply) => {
    reply.type('application/json')
    if (error instanceof Refusal) return reply.code(error.status).send(error.body)

    const status = error.statusCode ?? 500
    if (status >= 500) console.error(`${request.method} ${request.url} failed:`, error)
    return reply.code(status).send({ code: status, message: error.message })
  })

  server.setNotFoundHandler((request, reply) => {
    console.warn(`No service answers ${request.method} ${request.url}`)
    return reply.code(404).send({ code: 5, message: `Unknown address: ${request.method} ${request.url}` })
  })
}
