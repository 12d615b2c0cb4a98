import type { AddressInfo } from 'node:net'
import { createServer } from './createServer'
import type { SeedName } from './seed/seedWorld'
import { serveWebApp } from './webApp'

interface WorldOptions {
  /** 0 takes any free port. */
  port?: number
  /** "0.0.0.0" lets phones of the same network in. */
  host?: string
  /** Folder of a built web app to serve beside the services. */
  buildDir?: string
}

/** Starts the services, their test controls and, when it was built, the web app on one address. */
export async function startWorld({ port = 0, host = 'localhost', buildDir }: WorldOptions = {}) {
  const { server, world } = createServer(process.env.SEED as SeedName | undefined)
  if (buildDir) serveWebApp(server, buildDir)
  await server.listen({ port, host })

  const bound = server.server.address() as AddressInfo
  return { address: `http://localhost:${bound.port}`, world, close: () => server.close() }
}
