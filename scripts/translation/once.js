const { existsSync, readFileSync, renameSync, writeFileSync } = require('node:fs')
const { join } = require('node:path')
const { deserialize, serialize } = require('node:v8')

const sleeper = new Int32Array(new SharedArrayBuffer(4))

/**
 * For work that several processes need at the same moment: whoever comes first does it and leaves the result in the
 * folder, the others wait for it.
 */
exports.once = (folder, name, work) => {
  const path = join(folder, name)
  try {
    writeFileSync(`${path}.begun`, '', { flag: 'wx' })
  } catch {
    return resultAt(path) ?? work()
  }

  const leave = result => {
    writeFileSync(`${path}.new`, serialize(result))
    renameSync(`${path}.new`, path) // so that nobody reads half of it
    return result
  }
  const result = work()
  return result instanceof Promise ? result.then(leave) : leave(result)
}

/** Gives up after ten seconds: whoever has begun may have failed. */
function resultAt(path) {
  for (const start = Date.now(); Date.now() - start < 10_000; Atomics.wait(sleeper, 0, 0, 5)) {
    if (existsSync(path)) return deserialize(readFileSync(path))
  }
}
