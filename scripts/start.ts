import { spawn } from 'node:child_process'
import { createInterface } from 'node:readline'
import { freePort } from './freePort'

const DEFAULT_PORT = 8081

/** Runs the app with fast refresh and the local services behind it, on one address. */
export async function start() {
  const wanted = Number(process.env.PORT) || DEFAULT_PORT
  const port = await freePort(wanted)
  if (port !== wanted) console.log(`Port ${wanted} is busy, ${port} is free.`)

  const servicesPort = await freePort(port + 1)
  // Starts them anew, on the same address, when one of their files changes.
  const services = spawn(
    process.execPath,
    [require.resolve('tsx/cli'), 'watch', '--clear-screen=false', 'scripts/services.ts'],
    { stdio: ['ignore', 'inherit', 'inherit'], env: { ...process.env, PORT: `${servicesPort}` } },
  )
  process.on('exit', () => services.kill())

  const bundler = spawn(process.execPath, [require.resolve('expo/bin/cli'), 'start', '--port', `${port}`], {
    stdio: ['ignore', 'pipe', 'inherit'],
    env: {
      ...process.env,
      LOCAL_SERVICES: `http://localhost:${servicesPort}`,
      TEST_BUILD: 'true',
      EXPO_NO_TELEMETRY: '1',
      EXPO_OFFLINE: '1',
    },
  })
  bundler.on('exit', code => process.exit(code ?? 0))
  process.on('SIGTERM', () => bundler.kill())

  let isReady = false
  for await (const line of createInterface(bundler.stdout)) {
    if (isReady) console.log(line)
    if (!line.startsWith('Logs for your project')) continue
    isReady = true
    console.log(`\nKELPA runs on http://localhost:${port}\n`)
  }
}
