import { spawnSync } from 'node:child_process'
import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'

export type Platform = 'web' | 'android' | 'ios'

/** Bundles the app for the given platforms into a folder. */
export function exportApp(folder: string, platforms: Platform[], environment: Record<string, string> = {}) {
  const names = platforms.join(' and ')
  console.log(`Building for ${names}…`)

  const options = platforms.flatMap(platform => ['--platform', platform])
  const translations = mkdtempSync(join(tmpdir(), 'kelpa-'))
  const { status, stdout } = spawnSync('npx', ['expo', 'export', '--output-dir', folder, ...options], {
    encoding: 'utf8',
    stdio: ['ignore', 'pipe', 'inherit'],
    env: {
      ...process.env,
      CI: '1',
      EXPO_NO_TELEMETRY: '1',
      EXPO_OFFLINE: '1',
      SHARED_TRANSLATIONS: translations,
      ...environment,
    },
  })
  rmSync(translations, { recursive: true })
  if (status !== 0) throw new Error(`${stdout}\nThe build for ${names} failed.`)
}
