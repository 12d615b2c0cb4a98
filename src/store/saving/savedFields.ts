import { weakMapMemoize } from '@reduxjs/toolkit'
import { protectedStore } from '@/platform/storage/protectedStore'
import { firstProducts, lastFits, lastOpened } from '@/store/shortened'
import type { RootState } from '@/store/slices'

/** `router/currentRouter` is the state's `router.currentRouter`. */
type FieldPath = {
  [Slice in keyof RootState]: `${Slice}/${keyof RootState[Slice] & string}`
}[keyof RootState]

/** Fields and whole slices. */
const NEVER_SAVED = new Set<FieldPath | keyof RootState>([
  'userInfo/forgotten',
  'account/currentPassword',
  'account/newPassword',
  'account/confirmPassword',
  'account/currentErrorLock',
  'account/newErrorLock',
  'account/confirmErrorLock',
  'confirmedEarnings/verificationCode',
  'confirmedEarnings/withdrawalToken',
  // Nor the step that would need it.
  'confirmedEarnings/sheetType',
  'confirmedEarnings/withdrawalAmount',
  'confirmedEarnings/codeErrorText',
  // No start begins in the editor or in a search.
  'editor/editorPage',
  'editorPosition/editorPlatformPosition',
  'editorPosition/currentSearchPosition',
  'post/showPostSheet',
  'retailers/searchRetailersFloorQuery',
  'retailers/currentSelectRetailer',
  'editorPosition/currentGoBackActionSheet',
  'navigationoption',
  // Nor with a collection being edited: what was not saved has gone with its screen.
  'collections/localItemData',
  'collections/localDeleteItemData',
  'collections/editCollectionsParams',
  // Nor on an activity's page, nor on the way to a login.
  'kelpaStore/productTabList',
  'kelpaStore/secondeTabsDone',
  'userInfo/signInJumpTo',
  // Nor with a pop-up open, or with a question that may have been answered on another device.
  'guide/showGuidePopVisible',
  'guide/dezErrorPop',
  'activityPop/showActivityPopVisible',
  'activityPop/getCurrentQuestionSatus',
  // Nobody waits any more by then.
  'loading/loadingVisible',
  'editor/sentBackgrounds',
  // A newer app may bring others.
  'editor/allTemplateData',
  'editor/allTemplateList',
  // Toasts and alerts whose time is over by the next start.
  'fission/showRewards',
  'mention',
  'server',
  // Each run is a session of its own.
  'trackUtil/localTrackDta',
  // The service knows whether it still runs.
  'DEZ/firstImport',
])

/** A phone keeps these in its store for secrets. */
const TOKENS: FieldPath[] = ['userInfo/tokenInfoData', 'userInfo/anonymousTokenInfo']

const isPassing = (path: string) =>
  NEVER_SAVED.has(path as FieldPath) || NEVER_SAVED.has(path.split('/')[0] as keyof RootState)
const isKeptApart = (path: string) => !!protectedStore && TOKENS.includes(path as FieldPath)

/** No service can bring these back. After two crashed starts a third one takes nothing else from the device. */
const IRREPLACEABLE: FieldPath[] = [
  'userInfo/loginStatus',
  ...TOKENS,
  'userInfo/anonymousUserId',
  'userInfo/clockLead',
  'editor/unsentEdits',
  'collections/unsavedEdits',
]

/** What the device keeps in place of a value; the same for the same value, or it would be written again and again. */
const SHORTENED: { [Path in FieldPath]?: (value: never) => unknown } = {
  'kelpaStore/recommendMap': weakMapMemoize(lastOpened),
  'kelpaStore/productList': weakMapMemoize(firstProducts),
  'product/productList': weakMapMemoize(firstProducts),
  'imageSlice/imageDictionaries': weakMapMemoize(lastFits),
}
const shortened = (path: string, value: unknown) => SHORTENED[path as FieldPath]?.(value as never) ?? value

export const isIrreplaceable = (path: string) => IRREPLACEABLE.includes(path as FieldPath)

/** What was going on when the app was closed is over: `fetchingPostList`, `saving`. */
const isBusyFlag = (path: string, value: unknown) =>
  /fetching/i.test(path) || (typeof value === 'boolean' && path.endsWith('ing'))

/** What the device keeps of a state, by paths. */
export function savedFields(state: object) {
  const fields = Object.entries(state).flatMap(([slice, values]) =>
    Object.entries(values).map(([field, value]) => [`${slice}/${field}`, value] as const),
  )
  return new Map<string, unknown>(
    fields
      .filter(([path, value]) => !isPassing(path) && !isKeptApart(path) && !isBusyFlag(path, value))
      .map(([path, value]) => [path, shortened(path, value)]),
  )
}

const kindOf = (value: unknown) => (Array.isArray(value) ? 'list' : value === null ? 'nothing' : typeof value)

/** A damaged field would break every screen that reads it, and earlier builds have kept what they shouldn't. */
const isUsable = (path: string, value: unknown, initial: unknown) =>
  !isPassing(path) && !isBusyFlag(path, value) && ((initial ?? null) === null || kindOf(value) === kindOf(initial))

/** The initial state with the saved fields in it. */
export function laidOver(initial: RootState, fields: (readonly [path: string, value: unknown])[]) {
  const state: { [Slice: string]: Record<string, unknown> } = { ...initial }
  for (const [path, value] of fields) {
    const [slice = '', field = ''] = path.split('/')
    const values = state[slice]
    if (values && isUsable(path, value, values[field])) state[slice] = { ...values, [field]: value }
  }
  return state as RootState
}
