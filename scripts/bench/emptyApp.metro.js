const { resolve } = require('node:path')
const { getDefaultConfig } = require('expo/metro-config')

// As Expo builds any app, but for what starts.
const config = getDefaultConfig(resolve(__dirname, '../..'))

config.resolver.resolveRequest = (context, name, platform) =>
  name === './index.ts' || name === './index'
    ? { type: 'sourceFile', filePath: require.resolve('./EmptyApp.tsx') }
    : context.resolveRequest(context, name, platform)

module.exports = config
