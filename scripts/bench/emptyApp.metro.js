const config = require('../../metro.config')

// Everything as for the app, but for what starts.
const { resolveRequest } = config.resolver
config.resolver.resolveRequest = (context, name, platform) =>
  name === './index.ts' || name === './index'
    ? { type: 'sourceFile', filePath: require.resolve('./EmptyApp.tsx') }
    : resolveRequest(context, name, platform)

module.exports = config
