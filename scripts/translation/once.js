const { createHash } = require('node:crypto')
const { existsSync, readFileSync, renameSync, writeFileSync } = require('node:fs')
const { join } = require('node:path')
const { deserialize, serialize } = require('node:v8')

const folder = process.env.SHARED_TRANSLATIONS
const sleeper = new Int32Array(new SharedArrayBuffer(4))

/**
 * For what several processes need at the same moment: whoever comes first translates it and leaves the result in a
 * folder, the others wait for it. Without a folder each translates for itself.
 */
exports.once = (key, translate) => {
  if (!folder) return translate()
  const path = join(folder, createHash('sha1').update(JSON.stringify(key)).digest('hex'))
  try {
    writeFileSync(`${path}.begun`, '', { flag: 'wx' })
  } catch {
    return resultAt(path) ?? translate()
  }

  const leave = result => {
    writeFileSync(`${path}.new`, serialize(result))
    renameSync(`${path}.new`, path) // so that nobody reads half of it
    return result
  }
  const result = translate()
  return result instanceof Promise ? result.then(leave) : leave(result)
}

/** Gives up after ten seconds: whoever has begun may have failed. */
function resultAt(path) {
  for (const start = Date.now(); Date.now() - start < 10_000; Atomics.wait(sleeper, 0, 0, 5)) {
    if (existsSync(path)) return deserialize(readFileSync(path))
  }
}
