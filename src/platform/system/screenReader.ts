import { useEffect } from 'react'
import { AccessibilityInfo } from 'react-native'

/** Several screens may show one message. */
const justSaid = new Set<string>()

/** Says a text aloud when it appears; browsers do so by themselves for the roles of an alert and a status. */
export function useSpoken(text: string | false | undefined) {
  useEffect(() => {
    if (!text || justSaid.has(text)) return
    justSaid.add(text)
    setTimeout(() => justSaid.delete(text), 100)
    // an iPhone would drop it for the name of whatever comes into focus meanwhile
    AccessibilityInfo.announceForAccessibilityWithOptions(text, { queue: true, priority: 'high' })
  }, [text])
}
