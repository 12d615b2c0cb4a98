import { useEffect } from 'react'
import { AccessibilityInfo, Platform } from 'react-native'

const isIphone = Platform.OS === 'ios'

/** iPhones have no word for a tab. */
export const TAB_ROLE = isIphone ? 'button' : 'tab'

/** For a text that is pressed with the whole row that holds it. */
export const spokenButton = isIphone && ({ accessible: true, accessibilityRole: 'button' } as const)

/** For what has a name but can't be pressed: iPhones pass it over, while Android reads it with what holds it. */
export const spokenAlone = { accessible: isIphone }

/** For what lies beside the screen: an iPhone would go on reading there. */
export const unspoken = { 'aria-hidden': true }

/** Several views may show one message. */
const justSaid = new Set<string>()

export const isSaying = () => justSaid.size > 0

export function sayAloud(text: string) {
  if (justSaid.has(text)) return
  justSaid.add(text)
  setTimeout(() => justSaid.delete(text), 100)
  // an iPhone would drop it for the name of whatever comes into focus meanwhile
  AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true, priority: 'high' })
}

/** Says a text aloud when it appears or comes `again`; browsers do so by themselves for the roles of an alert and a status. */
export function useSpoken(text: string | false | undefined, again?: unknown) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: it only tells when
  useEffect(() => {
    if (text) sayAloud(text)
  }, [text, again])
}
