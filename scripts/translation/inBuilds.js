const { transform } = require('@expo/metro-config/build/transform-worker/transform-worker')
const { once } = require('./once')

/** Translates for both phones at once what doesn't depend on the phone. */
exports.transform = (config, root, path, text, options) => {
  const translate = () => transform(config, root, path, text, options)
  const isCommon = options.platform !== 'web' && /\.[jt]sx?$/.test(path) && !/Platform|EXPO_OS/.test(text)
  return isCommon ? once([path, String(text), { ...options, platform: '' }], translate) : translate()
}
