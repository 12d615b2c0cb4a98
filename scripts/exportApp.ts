import { spawnSync } from 'node:child_process'

type Platform = 'web' | 'android' | 'ios'

/** Bundles the app for the given platforms into a folder. */
export function exportApp(folder: string, platforms: Platform[], environment: Record<string, string> = {}) {
  const names = platforms.join(' and ')
  console.log(`Building for ${names}…`)

  const options = platforms.flatMap(platform => ['--platform', platform])
  // More finish hardly sooner: each loads the whole translator for itself, and both phones need nearly the same.
  const workers = platforms.length > 1 ? 2 : 4
  const { status, stdout } = spawnSync(
    process.execPath,
    [require.resolve('expo/bin/cli'), 'export', '--output-dir', folder, '--max-workers', `${workers}`, ...options],
    {
      encoding: 'utf8',
      stdio: ['ignore', 'pipe', 'inherit'],
      env: { ...process.env, CI: '1', EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1', ...environment },
    },
  )
  if (status !== 0) throw new Error(`${stdout}\nThe build for ${names} failed.`)
}
