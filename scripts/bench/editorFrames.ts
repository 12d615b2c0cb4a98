import type { Browser, Page } from '@playwright/test'
import { phoneWith } from '../../e2e/phone'
import { type Services, worldOf } from '../../e2e/services'
import { startWorld } from '../../server/startWorld'
import type { TemplateNode } from '../../src/types/template'
import { asFastAsAPhone } from './asFastAsAPhone'
import { undisturbed } from './undisturbed'

const RUNS = 7
const DRAGS = 20
const SHEETS = ['Appearance', 'Profile', 'Shop', 'Socials', 'Links']

/** On a page as full as it can be: the longest hold of a drag, and the time from a tap until a sheet moves. */
export async function editorFrames(browser: Browser, buildDir: string) {
  const services = await startWorld({ buildDir })

  const openings: number[][] = []
  for (let run = 0; run < RUNS; run++) {
    const page = await openEditor(browser, services)
    openings.push(await firstOpenings(page))
    await page.close()
  }
  const sheets = Object.fromEntries(
    SHEETS.map((name, place) => [name, undisturbed(openings.map(times => times[place] ?? Number.NaN))]),
  )

  const page = await openEditor(browser, services)
  await page.getByRole('button', { name: 'Appearance' }).click()
  await page.getByRole('tab', { name: 'BACKGROUND' }).click()
  await page.getByRole('button', { name: 'FILTER COLOR' }).click()
  await page.getByRole('button', { name: 'Custom filter color' }).click()
  const picker = await dragging(page, 'Hex', -200)
  await page.getByRole('button', { name: 'Back' }).click()
  // Last: once a mouse has pressed a slider, Chromium takes longer for every drag, on any page.
  const slider = await dragging(page, 'Opacity', 0)
  await page.keyboard.press('Escape')
  await page.waitForTimeout(700)

  await page.getByRole('button', { name: 'Profile', exact: true }).click()
  await page.getByRole('dialog').getByRole('button', { name: "Anna's shop" }).click()
  await page.getByRole('textbox').click()
  const letter = await typing(page)

  await page.close()
  await services.close()
  return { sheets, letter, slider, picker }
}

async function openEditor(browser: Browser, services: Services) {
  const world = worldOf(services)
  await world.reset('full')
  const page = await browser.newPage({ baseURL: services.address, viewport: { width: 390, height: 844 } })
  await phoneWith(page, world).signIn('ana@example.com')
  await page.getByRole('button', { name: 'Edit Bio' }).click()
  await page.getByText('My newsletter').waitFor()
  await page.evaluate(fillPage, world.records.accounts['u-ana']?.feed.slice(0, 500) ?? [])
  await page.waitForTimeout(2000)
  await asFastAsAPhone(page)
  return page
}

/** A sheet opens slowest for the first time, when it is drawn. */
async function firstOpenings(page: Page) {
  const times: number[] = []
  for (const name of SHEETS) {
    times.push(await page.evaluate(openSheet, name))
    await page.waitForTimeout(700)
    await page.keyboard.press('Escape')
    await page.waitForTimeout(700)
  }
  return times
}

/** Runs in the page, as do all below that use its document. Functions in them may have no names. */
function fillPage(entries: object[]) {
  const { store, editPage } = window.kelpaTest
  store.dispatch({ type: 'Post/setPostList', payload: { data: entries } })
  return editPage(tree => {
    for (const [group, length] of [
      [tree[1]?.props.children[1].props.children[1], 12],
      [tree[0]?.props.children[1].props.children[5], 8],
    ] as const) {
      const children: TemplateNode[] = group.props.children
      while (children.length < length) {
        children.push({ ...JSON.parse(JSON.stringify(children[0])), _vid: `copy-${children.length}` })
      }
    }
  })
}

async function openSheet(name: string) {
  const button = [...document.querySelectorAll<HTMLElement>('[role=toolbar] [role=button]')].find(
    ({ textContent }) => textContent === name,
  )
  await new Promise(requestAnimationFrame)
  const start = performance.now()
  button?.click()
  do await new Promise(requestAnimationFrame)
  while (!document.querySelector('[role=dialog]'))
  return performance.now() - start
}

async function typing(page: Page) {
  const holds: number[] = []
  for (const letter of 'creator') {
    const watching = page.evaluate(longestHold, 300)
    await page.waitForTimeout(100) // a key is quicker than the watch
    await page.keyboard.type(letter)
    holds.push(await watching)
  }
  return undisturbed(holds)
}

/** Moves a finger to and fro, above or on what has the label. */
async function dragging(page: Page, label: string, above: number) {
  const box = await page.getByLabel(label, { exact: true }).boundingBox()
  if (!box) throw new Error(`There is no "${label}".`)
  const y = box.y + box.height / 2 + above
  const holds: number[] = []
  for (let run = 0; run < DRAGS; run++) {
    await page.mouse.move(100, y)
    await page.mouse.down()
    const watching = page.evaluate(longestHold, 700)
    for (let step = 0; step < 40; step++) await page.mouse.move(100 + 5 * (run % 2 ? 40 - step : step), y)
    holds.push(await watching)
    await page.mouse.up()
    await page.waitForTimeout(400)
  }
  return undisturbed(holds)
}

async function longestHold(duration: number) {
  const channel = new MessageChannel()
  const start = performance.now()
  let last = start
  let longest = 0
  while (last - start < duration) {
    await new Promise(resolve => {
      channel.port1.onmessage = resolve
      channel.port2.postMessage(0)
    })
    const now = performance.now()
    longest = Math.max(longest, now - last)
    last = now
  }
  return longest
}
