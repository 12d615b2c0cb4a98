/**
 * Every setting of a build, with the value that fits the local services in `server/`.
 * Environment variables of the same names replace them. All of them can be read by whoever has the app.
 */
export const settings = {
  /** Base addresses. One that begins with "/" belongs to the page's own origin. */
  VITE_HOST: '/services/main',
  OAUTH_BASE_URL: '/services/account',
  USER_BASE_URL: '/services/user',
  BIO_BASE_URL: '/services/bio',
  ACTIVITY_HOST: '/services/activity',
  STATIC_HOST: '/services/static',
  /** Answers {"ip"} with the device's public address. */
  PUBLIC_IP_URL: '/services/ip',

  /** Web pages. */
  /** Where creators find KELPA on the web, as it is shown to them. */
  WEB_URL: 'kelpa.test',
  SHARE_URL: '/pages/share',
  RETAILERS_HOST: '/pages/retailers',
  OAUTH_WEB_BASE_URL: '/pages/documents',
  ORIGIN: '/pages/creator',
  INSTAGRAM_LOGIN_URL: '/pages/instagram/login',
  INSTAGRAM_FORWARD_URL: '/pages/instagram/forward',
  INSTAGRAM_APP_ID: 'instagram-local',
  /** Holds the legal documents. */
  MEDIA_HOST: '/services/static',

  /** Gets what creators want to tell. */
  SUPPORT_EMAIL: 'support@kelpa.test',

  CLIENT_ID: 'kelpa-local',
  CLIENT_SECRET: 'kelpa-local-secret',
  OAUTH_REDIRECT_URI: 'https://app.test/open',
  /** Base64 of the public key that passwords are encrypted with. */
  RSA_PUBLIC_KEY:
    'MIIBIjANBgkqhkiG9w0BAQEFAAOCAQ8AMIIBCgKCAQEAl5QzSIRzk8tlIL2hvB4Cer67yjrSILuzR5oa8VRS89eh15Rx7uVbdfC51r2xdbzmFS36l9JmC0O+VnLK+bvod83EXmokKHGey7xE12i1jLC7MMCy2rTDDCIUSn4VS+hhjPQI5fndhV8jrrZZvUmjvTfh0j5d4pKbUG3mhJ4ObPUzPzuck1fYopuLUt/fGG2uNYLaIrxNZbniOgrlBqBuY5hTtkpjCKJDNQVAU7857lObmrLho4Yt5OS+8B7IcTxRQqWo7UCVS3XSfVgZAqWsQ/UUApZ74HmmEGsqVnJKyA4Vh+Z4lv58u5HsPVhGP9PpimdrXuIg2NOCcKpiUX0tcQIDAQAB',

  APPLE_APP_ID: 'apple-local',
  GOOGLE_PLAY_ID: 'google-local',
  APPLE_STORE_URL: 'https://apps.apple.com/app/kelpa',
  GOOGLE_STORE_URL: 'https://play.google.com/store/apps/details?id=app.kelpa',

  /** Account of the attribution service, and its template for links that invite others. */
  ATTRIBUTION_KEY: '',
  ATTRIBUTION_INVITE_TEMPLATE: '',

  /** What the developers' own pages show: somebody's posts, a video, and two settings by their names. */
  DEMO_USER_ID: 'u-ana',
  DEMO_VIDEO_URL: '/media/https/dress.mp4',
  API_URL: '/services/main',
  GOOGLE_MAPS_API_KEY: '',

  /** Where released apps look for newer code; empty switches it off. */
  UPDATES_URL: '',
  /** Empty switches crash reports off. */
  CRASH_REPORT_DSN: '',
}

export type SettingName = keyof typeof settings

/** The settings of this build. */
export const chosenSettings = () =>
  Object.fromEntries(Object.entries(settings).map(([name, value]) => [name, process.env[name] ?? value])) as Record<
    SettingName,
    string
  >
