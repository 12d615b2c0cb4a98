import { readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'
import { promisify } from 'node:util'
import { brotliCompress, gzip } from 'node:zlib'

const FORMS = { br: promisify(brotliCompress), gz: promisify(gzip) }

/** Puts compressed copies beside the texts and typefaces of a web build, for servers to send in their place. */
export async function compress(buildDir: string) {
  const files = readdirSync(buildDir, { recursive: true, encoding: 'utf8' })
    .filter(name => /\.(html|js|json|svg|ttf|txt)$/.test(name))
    .map(name => join(buildDir, name))
  await Promise.all(
    Object.entries(FORMS).flatMap(([ending, press]) =>
      files.map(async file => writeFileSync(`${file}.${ending}`, await press(readFileSync(file)))),
    ),
  )
}
