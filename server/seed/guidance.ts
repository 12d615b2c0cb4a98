/*
 * Builds the stored values that mark hints as done for one account, all with the same time. Keys
 * come from the app's own tables, so a hint added there is covered here too.
 */
import type { Id } from '@/types/common'
import { NOVICEGUIDANCEKEY } from '@/utils/guideBubbles'
import { GUIDE_POPS } from '@/utils/guidePops'
import type { Account } from '../world'

/** The marks of an account that has seen every hint, pop-up and question. */
export function allGuidanceSeen(accountId: Id, updatedTime: string): Account['remoteStorage'] {
  const bubbles = Object.keys(NOVICEGUIDANCEKEY).map(key => [key, { status: 'done' }])
  // Pop-ups get a key each, while all bubbles share one key as JSON text.
  const values = {
    ...Object.fromEntries(Object.keys(GUIDE_POPS).map(id => [`bio/app_saveGuide_${id}`, 'true'])),
    'bio/app_saveGuide_newGuidData': JSON.stringify(Object.fromEntries(bubbles)),
    'bio/notNewPostForSevenDay': 'false',
    'bio/pop_completeSignUp': 'true',
    [`camera/showTips${accountId}`]: '',
  }
  const entries = Object.entries(values).map(([key, value]) => [key, { value, metadata: { updatedTime } }])
  return Object.fromEntries(entries)
}
