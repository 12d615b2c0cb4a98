import ArrowLeft from 'lucide-react-native/icons/arrow-left'
import Check from 'lucide-react-native/icons/check'
import ChevronDown from 'lucide-react-native/icons/chevron-down'
import type { VectorIcon } from '@/types/vectorIcon'

const icon = (accessibilityLabel: string, source: VectorIcon, onPress: () => void) => ({
  accessibilityLabel,
  type: 'image' as const,
  source,
  onPress,
})

/** Under the overview of a sheet: only an arrow that closes it. */
export const overviewFooter = (footerTitle: string, close: () => void) => ({
  footerTitle,
  footerRight: icon('Close', ChevronDown, close),
})

/** Under a form that it leads to, with a tick if there is something to save. */
export const formFooter = (footerTitle: string, back: () => void, save?: () => void, tickName = 'Save') => ({
  footerTitle,
  footerLeft: icon('Back', ArrowLeft, back),
  footerRight: save && icon(tickName, Check, save),
})
