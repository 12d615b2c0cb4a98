import type { Browser } from '@playwright/test'
import { phoneWith } from '../../e2e/phone'
import { worldOf } from '../../e2e/services'
import { startWorld } from '../../server/startWorld'
import { asFastAsAPhone } from './asFastAsAPhone'
import { longUsedState } from './longUsedState'
import { undisturbed } from './undisturbed'

const RUNS = 9

/** What one change costs in a state of 3 MB: of a short text, and of a list of 900 KB that gets one more row. */
export async function stateChange(browser: Browser, buildDir: string) {
  const services = await startWorld({ buildDir })
  const page = await browser.newPage({ baseURL: services.address, viewport: { width: 390, height: 844 } })
  const app = phoneWith(page, worldOf(services))
  await app.saveState(longUsedState)
  await app.open()
  await page.waitForTimeout(2000)

  await asFastAsAPhone(page)
  const text = []
  const row = []
  for (let run = 0; run < RUNS; run++) {
    text.push(await page.evaluate(changeState, 'text' as const))
    row.push(await page.evaluate(changeState, 'row' as const))
  }
  await page.close()
  await services.close()
  return { text: shortest(text), row: shortest(row) }
}

type Times = Awaited<ReturnType<typeof changeState>>

const shortest = (runs: Times[]): Times => ({
  drawn: undisturbed(runs.map(({ drawn }) => drawn)),
  saved: undisturbed(runs.map(({ saved }) => saved)),
  longestHold: undisturbed(runs.map(({ longestHold }) => longestHold)),
})

/** Runs in the page. Gives milliseconds. */
async function changeState(kind: 'text' | 'row') {
  const { store, saved } = window.kelpaTest
  const { productList } = store.getState().kelpaStore
  const rows = productList.data ?? []
  const change =
    kind === 'row'
      ? { type: 'KelpaStore/setProductList', payload: { ...productList, data: [...rows, { ...rows[0] }] } }
      : { type: 'KelpaStore/setKelpaStoreSearchProductListQuery', payload: `dress ${Math.random()}` }

  const times = { drawn: 0, saved: 0, longestHold: 0 }
  const start = performance.now()
  store.dispatch(change)
  requestAnimationFrame(() =>
    setTimeout(() => {
      times.drawn = performance.now() - start
    }),
  )
  saved().then(() => {
    times.saved = performance.now() - start
  })

  let last = start
  const channel = new MessageChannel()
  while (!times.saved || !times.drawn) {
    await new Promise(resolve => {
      channel.port1.onmessage = resolve
      channel.port2.postMessage(0)
    })
    const now = performance.now()
    times.longestHold = Math.max(times.longestHold, now - last)
    last = now
  }
  return times
}
