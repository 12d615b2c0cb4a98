import type { FastifyInstance } from 'fastify'
import { findByName } from '../accounts'
import { Refusal, refusal, success } from '../http/refusals'
import type { World } from '../world'

/** Not an error: it means that nobody has the name that was asked for. */
const NAME_IS_FREE = 4040

/** Who is using the app. */
export function userService(server: FastifyInstance, world: World) {
  server.get('/kelpa/v2/who', ({ account }) => account.user)

  server.get<{ Querystring: { id?: string } }>('/kelpa/v2/userinfo', ({ query }) =>
    findByName(world, query.id) ? success({}) : refusal(NAME_IS_FREE, 'This name is free.'),
  )

  server.post<{ Body: { userInfo?: { username?: string } } }>('/kelpa/v2/userinfo', ({ account, body }) => {
    const name = body.userInfo?.username
    if (!name) throw new Refusal(101, 'A user name is needed.')
    if (findByName(world, name)) throw new Refusal(1021, 'The user name has been registered.')
    account.user.name = name
    return success({})
  })

  server.put<{ Body: { userName?: string } }>('/kelpa/v2/userinfo/:userId', ({ account, body }) => {
    const alias = body.userName ?? ''
    const owner = findByName(world, alias)
    if (!alias || (owner && owner !== account)) throw new Refusal(9, 'This BIO URL has been taken.')
    Object.assign(account.user, { alias, isUpdateUserName: false })
    return success({})
  })

  server.get('/kelpa/v2/userinfo/status', ({ account }) => ({ envelopeAlert: account.envelopeAlert }))
}
