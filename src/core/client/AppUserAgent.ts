import { readUserAgent } from '@/platform/system/userAgent'

/** The user-agent text of the app: the system's own, then the app's name and version. */
export async function AppUserAgent() {
  return withAppName(await readUserAgent())
}

/** Moves name and version from the front of the text to its end, without the build number. */
export function withAppName(text: string) {
  const [app = '', ...system] = text.split(' ')
  if (!system.length) return ''
  const version = app.slice(0, app.lastIndexOf('.')).split('/')[1]
  return `${system.join(' ')} DuvizIzoVov/${version}`
}
