import { createHash } from 'node:crypto'
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'

const SCRIPTS = '_expo/static/js/web'
const PICTURES = 'assets/src/assets/app'
const TYPEFACES = 'assets/node_modules/@fontsource-variable/inter/files'

/** Leaves to a web build's first screen only what it needs, in the form that a browser has ready soonest. */
export function speedUpStart(buildDir: string) {
  const find = (folder: string, start: string) =>
    `/${folder}/${readdirSync(join(buildDir, folder)).find(name => name.startsWith(start))}`
  const tag = (script: string) => `<script src="${script}" defer></script>`
  const main = find(SCRIPTS, 'index-')
  const shared = find(SCRIPTS, '__common-')

  const index = join(buildDir, 'index.html')
  const page = readFileSync(index, 'utf8')
    // Chromium compiles it beside the page, instead of function by function while the app starts.
    .replace(tag(main), () => inParts(buildDir, main, '//# allFunctionsCalledOnLoad\n').map(tag).join(''))
    // What lazy parts share comes with the first of them: `importLazily` asks for these links.
    .replace(tag(shared), () =>
      inParts(buildDir, shared)
        .map(part => `<link rel="shared-code" href="${part}" />`)
        .join(''),
    )
    // The first screen shows them.
    .replace(
      '</title>',
      `$&
    <link rel="preload" as="font" crossorigin href="${find(TYPEFACES, 'inter-latin-wght-')}" />
    <link rel="preload" as="image" href="${find(PICTURES, 'bioBanner.')}" />`,
    )
  writeFileSync(index, page)
}

const PARTS = 4

/** Cuts a script between its modules, since browsers load and compile several beside each other. */
function inParts(buildDir: string, script: string, start = '') {
  const code = readFileSync(join(buildDir, script), 'utf8')
  const parts = Array.from({ length: PARTS }, () => [] as string[])
  let done = 0
  for (const module of code.split(/\n(?=__d\()/)) {
    parts[Math.floor((PARTS * done) / code.length)]?.push(module)
    done += module.length + 1
  }
  rmSync(join(buildDir, script))
  return parts.map(modules => {
    const content = start + modules.join('\n')
    // Browsers keep a file for good by its name.
    const part = script.replace(/[0-9a-f]{32}/, createHash('md5').update(content).digest('hex'))
    writeFileSync(join(buildDir, part), content)
    return part
  })
}
