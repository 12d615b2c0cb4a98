import type { OtherTabs } from './otherTabs.types'
import { pageTexts } from './pageTexts'

/** Its text changes with the account. */
const KEY = 'accountChange'

let known = pageTexts.get(KEY)

const areAhead = () => pageTexts.get(KEY) !== known

function follow() {
  if (areAhead()) window.location.reload()
}
window.addEventListener('storage', follow)
// a tab that was asleep hears of nothing
document.addEventListener('visibilitychange', follow)

export const otherTabs: OtherTabs | undefined = {
  areAhead,
  startAnew() {
    pageTexts.set(KEY, `${Date.now()}`)
    known = pageTexts.get(KEY)
  },
}
