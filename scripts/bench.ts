import { resolve } from 'node:path'
import { gzipSync } from 'node:zlib'
import { chromium } from '@playwright/test'
import { firstScripts, megabytes, phoneBundle } from './bench/bundleSizes'
import { editorFrames } from './bench/editorFrames'
import { firstPicture } from './bench/firstPicture'
import { longLists, scrollFrames } from './bench/scrollFrames'
import { startTimes } from './bench/startTimes'
import { stateChange } from './bench/stateChange'
import { build } from './build'
import { buildForTests } from './buildForTests'
import { exportApp } from './exportApp'
import { findBrowser } from './findBrowser'

/** Measures what creators feel. Times are those of the run that the computer disturbed least. */
export async function bench() {
  await build()
  exportApp('dist/empty', ['web'], { EXPO_OVERRIDE_METRO_CONFIG: 'scripts/bench/emptyApp.metro.js' })
  const testBuild = buildForTests()

  const report = (name: string, result: string) => console.log(`${name.padEnd(32)}${result}`)
  const scripts = firstScripts('dist/web')
  report(
    'First scripts',
    `${megabytes(scripts.length)} (limit: 1.5 MB), ${megabytes(gzipSync(scripts).length)} compressed`,
  )
  report('Android bundle', phoneBundle('dist/phones', 'android'))
  report('iOS bundle', phoneBundle('dist/phones', 'ios'))

  const browser = await chromium.launch({ executablePath: await findBrowser() })
  try {
    const [app = 0, empty = 0] = await startTimes(browser, [resolve('dist/web'), resolve('dist/empty')])
    report('Start, slow processor', `${ms(app)}, ${(app / empty).toFixed(2)} × an empty app (goal: 1.2)`)
    report('First picture, slow line', `${ms(await firstPicture(browser, resolve('dist/web')))} (goal: 4500 ms)`)

    const { text, row } = await stateChange(browser, testBuild)
    for (const [name, { drawn, saved, longestHold }] of [
      ['State change in 3 MB', text],
      ['One row more in 900 KB', row],
    ] as const) {
      report(
        name,
        `holds the screen for ${ms(longestHold)} (goal: 8 ms), drawn after ${ms(drawn)}, saved after ${ms(saved)}`,
      )
    }

    for (const list of longLists) {
      const { late, memory } = await scrollFrames(browser, testBuild, list)
      report(`${list}, 2,000 entries`, `${late} of the frames late, ${memory} at the end`)
    }

    const { sheets, letter, slider, picker } = await editorFrames(browser, testBuild)
    // A bare field on an empty page already takes most of one frame.
    report('Typing a letter, full page', `holds the screen for ${ms(letter)} (goal: 33 ms)`)
    report('Dragging a colour', `holds the screen for ${ms(picker)} (goal: 16.7 ms)`)
    report('Dragging the opacity', `holds the screen for ${ms(slider)} (goal: 16.7 ms)`)
    for (const [name, time] of Object.entries(sheets)) {
      report(`Sheet "${name}"`, `moves ${ms(time)} after the tap (goal: 100 ms)`)
    }
  } finally {
    await browser.close()
  }
}

const ms = (time: number) => `${time.toFixed(time < 100 ? 1 : 0)} ms`
