require('tsx/cjs') // lets this file load TypeScript
const { readdirSync } = require('node:fs')
const http = require('node:http')
const { dirname, join } = require('node:path')
const { getDefaultConfig } = require('expo/metro-config')
const { chosenSettings } = require('./settings')

const config = getDefaultConfig(__dirname)

config.resolver.assetExts.push('woff2')

// Bundles hold the settings and full paths: without this a changed setting or another copy's path would come from the cache.
config.cacheVersion = JSON.stringify([__dirname, chosenSettings()])

config.transformer.minifierPath = require.resolve('./scripts/translation/minify')
config.transformerPath = require.resolve('./scripts/translation/inBuilds')

// A module runs when it is first used, not at the start: that brings the first screen a third sooner.
config.transformer.getTransformOptions = async () => ({
  transform: { inlineRequires: { blockList: gestures }, experimentalImportSupport: false },
})

// Gestures start as a whole, which the app has done before the first tap that needs one.
const gestureFolder = join(dirname(require.resolve('react-native-gesture-handler/package.json')), 'lib/module')
const gestures = Object.fromEntries(
  readdirSync(gestureFolder, { recursive: true }).map(file => [join(gestureFolder, file), true]),
)

const empty = { type: 'empty' }
const file = path => ({ type: 'sourceFile', filePath: require.resolve(path) })
const forWeb = platform => platform === 'web'
const forPhones = platform => !forWeb(platform)
const always = () => true

/** What is bundled in the place of other modules. */
const replacements = [
  // Whoever can call the test controls can open any screen: every other build has an empty file in their place.
  { module: /^@\/app\/testControls$/, when: () => process.env.TEST_BUILD !== 'true', by: empty },
  // Its usual build breaks the whole web app at the start.
  { module: /^tslib$/, when: always, by: file('tslib/tslib.es6.js') },
  // Some packages import it and others require it: a browser would get both forms.
  { module: /^immer$/, when: forWeb, by: file('./node_modules/immer/dist/immer.mjs') },
  {
    module: /^expo\/internal\/async-require-module$/,
    when: forWeb,
    by: file('./src/platform/system/importLazily.web.ts'),
  },
  // It films web pages, which phones have none of.
  { module: /^@sentry-internal\/replay/, when: forPhones, by: empty },
  // Browsers draw by themselves what it does for phones.
  { module: /^react-native-svg$/, when: forWeb, by: file('./src/platform/views/svg.web.ts') },
  // Nobody animates whole lists, whose code would come with every animation.
  { module: /^\.\/components\/Animated(Flat|Section)List$/, when: forWeb, by: empty },
  // Ours draws each icon in one piece.
  {
    module: /^\.\.\/createLucideIcon\.mjs$/,
    when: always,
    by: file('./src/components/pictures/createLucideIcon.tsx'),
  },
  // Ours leaves covered screens as they are.
  {
    module: /^\.\/components\/Screen$/,
    within: /react-native-screens/,
    when: forWeb,
    by: file('./src/platform/views/CoveredScreen.web.tsx'),
  },
  // Ours measures a list that is shown larger or smaller than it is.
  {
    module: /\/measureLayout$/,
    within: /flash-list/,
    when: forWeb,
    by: file('./src/platform/views/measureLists.web.ts'),
  },
]

config.resolver.resolveRequest = (context, name, platform) => {
  const replacement = replacements.find(
    ({ module, within = /^/, when }) => module.test(name) && within.test(context.originModulePath) && when(platform),
  )
  if (!replacement) return context.resolveRequest(context, name, platform)
  replacement.isUsed = true
  return replacement.by
}

// A package's next version may call a module otherwise: whatever bundles the whole app fails then.
if (process.argv.includes('export')) {
  const platforms = ['web', 'android', 'ios'].filter(platform => process.argv.includes(platform))
  process.on('exit', () => {
    const unused = replacements.filter(({ when, isUsed }) => !isUsed && platforms.some(when))
    if (!unused.length) return
    console.error(`metro.config.js replaces what nothing imports: ${unused.map(({ module }) => module).join(', ')}`)
    process.exitCode = 1
  })
}

// `npm start` hands the local services over: they answer on the app's own address, as their web pages must.
const localServices = process.env.LOCAL_SERVICES
if (localServices) {
  config.server.enhanceMiddleware = bundler => (request, response, next) =>
    isForServices(request) ? forward(request, response) : bundler(request, response, next)
}

/** Phones in the network need the services, but not the test controls, which tell what others have typed. */
function isForServices({ url, socket, headers }) {
  // As the services will read it: "/services/../_test/" is "/_test/".
  const { pathname } = new URL(localServices + url)
  // Another name may be that of a foreign web page, which then reads the answers.
  const isFromHere =
    /^(::1|(::ffff:)?127\..*)$/.test(socket.remoteAddress) && /^(localhost|127\.0\.0\.1)(:\d+)?$/.test(headers.host)
  return /^\/(services|pages|media)\//.test(pathname) || (isFromHere && pathname.startsWith('/_test/'))
}

function forward(request, response) {
  const { method, headers, url } = request
  const onward = http.request(localServices + url, { method, headers }, answer => {
    response.writeHead(answer.statusCode, answer.headers)
    answer.pipe(response)
  })
  onward.on('error', () => response.destroy())
  response.on('close', () => onward.destroy())
  request.pipe(onward)
}

module.exports = config
