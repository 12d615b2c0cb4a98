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

config.resolver.resolveRequest = (context, name, platform) => {
  // Whoever can call the test controls can open any screen: every other build has an empty file in their place.
  if (name === '@/app/testControls' && process.env.TEST_BUILD !== 'true') return { type: 'empty' }
  // Its usual build breaks the whole web app at the start.
  if (name === 'tslib') return { type: 'sourceFile', filePath: require.resolve('tslib/tslib.es6.js') }
  // Some packages import it and others require it: a browser would get both forms.
  if (name === 'immer') return context.resolveRequest({ ...context, isESMImport: true }, name, platform)
  if (name === 'expo/internal/async-require-module' && platform === 'web') {
    return { type: 'sourceFile', filePath: require.resolve('./src/platform/system/importLazily.web.ts') }
  }
  // It films web pages, which phones have none of.
  if (platform !== 'web' && /^@sentry-internal\/replay/.test(name)) return { type: 'empty' }
  // Browsers draw by themselves what it does for phones.
  if (name === 'react-native-svg' && platform === 'web') {
    return { type: 'sourceFile', filePath: require.resolve('./src/platform/views/svg.web.ts') }
  }
  // Nobody animates whole lists, whose code would come with every animation.
  if (platform === 'web' && /^\.\/components\/Animated(Flat|Section)List$/.test(name)) return { type: 'empty' }
  // Ours draws each icon in one piece.
  if (name === '../createLucideIcon.mjs') {
    return { type: 'sourceFile', filePath: require.resolve('./src/components/pictures/createLucideIcon.tsx') }
  }
  // Ours leaves covered screens as they are.
  if (platform === 'web' && name === './components/Screen' && /react-native-screens/.test(context.originModulePath)) {
    return { type: 'sourceFile', filePath: require.resolve('./src/platform/views/CoveredScreen.web.tsx') }
  }
  // Ours measures a list that is shown larger or smaller than it is.
  if (platform === 'web' && /\/measureLayout$/.test(name) && /flash-list/.test(context.originModulePath)) {
    return { type: 'sourceFile', filePath: require.resolve('./src/platform/views/measureLists.web.ts') }
  }
  return context.resolveRequest(context, name, platform)
}

// `npm start` hands the local services over: they answer on the app's own address, as their web pages must.
const localServices = process.env.LOCAL_SERVICES
if (localServices) {
  config.server.enhanceMiddleware = bundler => (request, response, next) =>
    /^\/(services|pages|media|_test)\//.test(request.url)
      ? forward(request, response)
      : bundler(request, response, next)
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
