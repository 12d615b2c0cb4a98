import 'tsx/cjs' // lets this file import TypeScript
import type { ExpoConfig } from 'expo/config'
import { type SettingName, settings } from './settings'

const names = Object.keys(settings) as SettingName[]

const config: ExpoConfig = {
  name: 'DuvizIzoVov',
  slug: 'kelpa',
  version: '1.8.0',
  scheme: 'duvizizovov',
  orientation: 'portrait',
  userInterfaceStyle: 'automatic',
  platforms: ['ios', 'android', 'web'],
  ios: { bundleIdentifier: 'app.kelpa' },
  android: { package: 'app.kelpa' },
  web: { bundler: 'metro', output: 'single', name: 'KELPA' },
  extra: { settings: Object.fromEntries(names.map(name => [name, process.env[name] ?? settings[name]])) },
}

export default config
