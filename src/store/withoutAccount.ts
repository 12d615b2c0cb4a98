import { openedByAnybody } from './shortened'
import type { RootState } from './slices'

type Outliving = { [Key in keyof RootState]?: 'all' | (keyof RootState[Key])[] }

/** What belongs to the device, to its guest or to this run. Nothing else outlives the account that was signed in. */
const OUTLIVING: Outliving = {
  theme: 'all',
  version: 'all',
  userInfo: ['anonymousTokenInfo', 'anonymousUserId', 'signInJumpTo', 'userAgent', 'clockLead'],
  guide: ['noLoginGuidData'],
  sendCode: 'all',
  activityPop: ['runtimeStatus'],
  taxPop: ['showTaxPopVisible', 'showTaxPopTime'],
  // edits wait for their owner, and the built-in templates keep the ids of their nodes
  editor: ['unsentEdits', 'allTemplateData', 'allTemplateList'],
  collections: ['unsavedEdits'],
  // everybody's lessons: without them Home would move when they come again
  home: ['creatorCenterData'],
  // whose shop may still be open
  retailers: ['currentSelectRetailer'],
  link: ['timeZoneList'],
  // where the app is, and what it is telling
  router: 'all',
  editorPosition: ['currentProductEditPosition'],
  mention: 'all',
  server: 'all',
  // reports that are still to be delivered
  track: 'all',
  // rows that were seen are reported for whoever is signed in by then
  trackUtil: ['localTrackDta', 'localpvid', 'locallastpvid', 'pushInfoTrackPending', 'pushInfoTrackMap'],
}

/** The state as a sign-out leaves it: at its start, but for what outlives the account. */
export function withoutAccount(state: RootState, start: RootState): RootState {
  const kept = Object.entries(OUTLIVING).map(([key, fields]) => {
    const slice = state[key as keyof RootState]
    if (fields === 'all') return [key, slice]
    const entries = fields.map(field => [field, slice[field as keyof typeof slice]])
    return [key, { ...start[key as keyof RootState], ...Object.fromEntries(entries) }]
  })
  const next: RootState = { ...start, ...Object.fromEntries(kept) }
  return {
    ...next,
    userInfo: { ...next.userInfo, forgotten: state.userInfo.forgotten + 1 },
    // a product's page may be open, and no service gives a single product
    kelpaStore: { ...next.kelpaStore, recommendMap: openedByAnybody(state.kelpaStore.recommendMap) },
  }
}
