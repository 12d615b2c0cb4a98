import { startWorld } from '../server/startWorld'
import { buildForTests } from './buildForTests'
import { freePort } from './freePort'

const DEFAULT_PORT = 4100

/** The web app's test build, every local service and the test controls on one address. */
export async function serve() {
  const buildDir = buildForTests()
  const port = Number(process.env.PORT) || (await freePort(DEFAULT_PORT))
  if (!process.env.PORT && port !== DEFAULT_PORT) console.log(`Port ${DEFAULT_PORT} is busy, ${port} is free.`)
  const { address } = await startWorld({ port, host: process.env.HOST, buildDir })
  console.log(`KELPA runs on ${address}`)
}
