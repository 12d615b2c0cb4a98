import type { FastifyInstance } from 'fastify'
import { notFound } from '../http/refusals'

interface ServiceParams {
  service: string
}

/** Small values that follow an account from device to device, such as hints already seen. */
export function remoteStorageService(server: FastifyInstance) {
  server.get<{ Params: ServiceParams & { key: string } }>(
    '/kelpa/v1/remotestorage/:service/:key',
    ({ account, params }) => {
      const entry = account.remoteStorage[`${params.service}/${params.key}`]
      if (!entry) throw notFound('This key')
      return entry
    },
  )

  server.post<{ Params: ServiceParams; Body: { key: string; value?: string } }>(
    '/kelpa/v1/remotestorage/:service',
    ({ account, params, body }) => {
      const metadata = { updatedTime: new Date().toISOString() }
      account.remoteStorage[`${params.service}/${body.key}`] = { value: body.value ?? '', metadata }
      return {}
    },
  )
}
