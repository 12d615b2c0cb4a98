module.exports = api => {
  const isWeb = api.caller(caller => caller?.platform === 'web')
  if (!isWeb) return { presets: ['babel-preset-expo'] }

  // A browser runs worklets as ordinary functions and has no use for their source texts.
  return {
    presets: [['babel-preset-expo', { worklets: false, reanimated: false }]],
    plugins: [['react-native-worklets/plugin', { omitNativeOnlyData: true }]],
  }
}
