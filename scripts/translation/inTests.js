const { createTransformer } = require('babel-jest')
const { once } = require('./once')

const forPhone = platform =>
  createTransformer({
    caller: { name: 'metro', bundler: 'metro', engine: 'hermes', platform },
    plugins: ['dynamic-import-node'], // for screens whose code comes when they are opened
  })

/** Translates the app and its packages as for a phone. What one of our test runs has translated, the others take over. */
exports.createTransformer = ({ platform }) => {
  const own = forPhone(platform)
  const common = forPhone('ios')
  // Only this becomes something else for each phone.
  const translatorOf = text => (text.includes('EXPO_OS') ? own : common)

  // Nothing else in a run's settings changes the result.
  const getCacheKey = (text, path, options) =>
    translatorOf(text).getCacheKey(text, path, { ...options, configString: '' })

  const process = (text, path, options) =>
    once(getCacheKey(text, path, options), () => translatorOf(text).process(text, path, options))

  return { ...own, getCacheKey, process }
}
