const { createHash } = require('node:crypto')
const { transform } = require('@expo/metro-config/build/transform-worker/transform-worker')
const { once } = require('./once')

const shared = process.env.SHARED_TRANSLATIONS

/** Translates for both phones at once what doesn't depend on the phone. */
exports.transform = (config, root, path, text, options) => {
  const translate = () => transform(config, root, path, text, options)
  const isCommon = options.platform !== 'web' && /\.[jt]sx?$/.test(path) && !/Platform|EXPO_OS/.test(text)
  if (!isCommon) return translate()

  const name = createHash('sha1')
    .update(JSON.stringify([path, { ...options, platform: '' }]))
    .update(text)
    .digest('hex')
  return once(shared, name, translate)
}
