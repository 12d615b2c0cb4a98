import { readdirSync, readFileSync, writeFileSync } from 'node:fs'
import { join } from 'node:path'

const SCRIPTS = '_expo/static/js/web'

/** Leaves to a web build's first screen only what it needs. */
export function speedUpStart(buildDir: string) {
  // What lazy parts share comes with the first of them: `importLazily` asks for this link.
  edit(join(buildDir, 'index.html'), page =>
    page.replace(/<script src="(\S+__common-\S+)" defer><\/script>/, '<link rel="prefetch" as="script" href="$1" />'),
  )
  // Chromium then compiles the whole script beside the page, instead of function by function while it starts.
  const [main] = readdirSync(join(buildDir, SCRIPTS)).filter(name => name.startsWith('index-'))
  edit(join(buildDir, SCRIPTS, `${main}`), code => `//# allFunctionsCalledOnLoad\n${code}`)
}

function edit(file: string, change: (text: string) => string) {
  writeFileSync(file, change(readFileSync(file, 'utf8')))
}
