import { createServer } from 'node:net'

/** The given port, or the next one that nobody listens on. */
export async function freePort(port: number): Promise<number> {
  const isFree = await new Promise<boolean>(resolve => {
    const probe = createServer()
      .once('error', () => resolve(false))
      .once('listening', () => probe.close(() => resolve(true)))
      .listen(port)
  })
  return isFree ? port : freePort(port + 1)
}
