import { spawn } from 'node:child_process'

interface Tally {
  passed: number
  failed: number
}

/** Runs a command that has to succeed; what it prints is shown only when it fails. Counts as one, or by its output. */
export async function check(name: string, command: string, count?: (output: string) => Tally): Promise<Tally> {
  const start = Date.now()
  const { succeeded, output } = await run(command)
  const tally = count ? count(output) : { passed: Number(succeeded), failed: 0 }
  if (!succeeded || !tally.passed) tally.failed ||= 1

  if (tally.failed || / flaky$/m.test(output)) console.log(output)
  const seconds = Math.round((Date.now() - start) / 1000)
  console.log(`${tally.failed ? '✗' : '✓'} ${name}: ${tally.passed} passed, ${tally.failed} failed in ${seconds} s`)
  return tally
}

function run(command: string) {
  return new Promise<{ succeeded: boolean; output: string }>(resolve => {
    const child = spawn(command, { shell: true, stdio: ['ignore', 'pipe', 'pipe'] })
    let output = ''
    for (const stream of [child.stdout, child.stderr]) stream.on('data', text => (output += text))
    child.on('close', code => resolve({ succeeded: code === 0, output }))
  })
}

/** Reads the closing lines of Jest and Playwright. A test that did not run counts as failed, a flaky one as passed. */
export function countTests(output: string): Tally {
  const closingLines = output.match(/^(Tests:| +\d+ (passed|failed|flaky|skipped|interrupted|did not run)\b).*/gm) ?? []
  const tally = { passed: 0, failed: 0 }
  for (const [, count, word] of closingLines.join('\n').matchAll(/(\d+) ([a-z]+)/g)) {
    if (word !== 'total') tally[word === 'passed' || word === 'flaky' ? 'passed' : 'failed'] += Number(count)
  }
  return tally
}
