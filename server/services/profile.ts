import type { FastifyInstance } from 'fastify'

/** The names that the creator goes by; the user service hands them out. */
export function profileService(server: FastifyInstance) {
  server.patch<{ Body: { value?: string } }>('/security/identity/user/default/firstName', ({ account, body }) => {
    account.user.firstName = body.value ?? ''
    return {}
  })

  server.patch<{ Body: { value?: string } }>('/security/identity/user/default/name', ({ account, body }) => {
    account.user.name = body.value || account.user.name
    return {}
  })
}
