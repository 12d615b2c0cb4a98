const { getDefaultConfig } = require('expo/metro-config')

const config = getDefaultConfig(__dirname)

// Settings are part of the bundle: without this a changed one would be taken from the cache.
config.cacheVersion = JSON.stringify(
  Object.entries(process.env)
    .filter(([name]) => /^[A-Z_]+$/.test(name) && /HOST|URL|ORIGIN|CLIENT|KEY|APP_ID|PLAY_ID|DSN|TEST_BUILD/.test(name))
    .sort(),
)

module.exports = config
