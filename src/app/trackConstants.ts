import type { PageEvents } from '@/core/tracking/pageEvents'
import { startTemplateEvents } from '@/pages/bio/routes'
import { routes, tabs } from './routes'

/** By page. "StartTemplate" is the BIO tab while there is no page of one's own. */
export const trackConstants: Record<string, PageEvents | undefined> = { StartTemplate: startTemplateEvents }
for (const [name, { events }] of Object.entries({ ...routes, ...tabs })) trackConstants[name] = events

/** The word that stands for a page in positions and event data; empty for pages that aren't tracked. */
export function pageCode(route: string) {
  const { pageEvent, stayOnEvent } = trackConstants[route] ?? {}
  return (pageEvent ?? stayOnEvent)?.spmCurr.split('.')[1] ?? ''
}
