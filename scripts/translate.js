const { createTransformer } = require('babel-jest')

/** Translates the app and its packages as for a phone. What one of our test runs has translated, the others take over. */
exports.createTransformer = ({ platform }) => {
  const babel = createTransformer({
    caller: { name: 'metro', bundler: 'metro', engine: 'hermes', platform },
    plugins: ['dynamic-import-node'], // for screens whose code comes when they are opened
  })
  // Nothing else in a run's settings changes the result.
  const getCacheKey = (text, path, options) => babel.getCacheKey(text, path, { ...options, configString: '' })
  return { ...babel, getCacheKey }
}
