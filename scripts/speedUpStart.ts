import { readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'

const SCRIPTS = '_expo/static/js/web'
const TYPEFACES = 'assets/node_modules/@fontsource-variable/inter/files'

/** Leaves to a web build's first screen only what it needs. */
export function speedUpStart(buildDir: string) {
  const typeface = readdirSync(join(buildDir, TYPEFACES)).find(name => name.startsWith('inter-latin-wght-'))
  edit(join(buildDir, 'index.html'), page =>
    page
      // What lazy parts share comes with the first of them: `importLazily` asks for this link.
      .replace(/<script src="(\S+__common-\S+)" defer><\/script>/, '<link rel="shared-code" href="$1" />')
      // The first screen waits for it.
      .replace('</title>', `$&\n    <link rel="preload" as="font" crossorigin href="/${TYPEFACES}/${typeface}" />`),
  )
  // Chromium then compiles the whole script beside the page, instead of function by function while it starts.
  const [main] = readdirSync(join(buildDir, SCRIPTS)).filter(name => name.startsWith('index-'))
  edit(join(buildDir, SCRIPTS, `${main}`), code => `//# allFunctionsCalledOnLoad\n${code}`)
}

function edit(file: string, change: (text: string) => string) {
  writeFileSync(file, change(readFileSync(file, 'utf8')))
}
