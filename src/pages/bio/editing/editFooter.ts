import ArrowLeft from 'lucide-react-native/icons/arrow-left'
import Check from 'lucide-react-native/icons/check'
import ChevronDown from 'lucide-react-native/icons/chevron-down'
import { pt } from '@/core/look/pt'
import type { VectorIcon } from '@/types/vectorIcon'

const icon = (accessibilityLabel: string, source: VectorIcon, onPress: () => void) => ({
  accessibilityLabel,
  type: 'image' as const,
  source,
  size: pt(40),
  onPress,
})

/** The footer of a sheet that edits the page while it shows an overview: only an arrow that closes it. */
export const overviewFooter = (footerTitle: string, close: () => void) => ({
  footerTitle,
  footerRight: icon('Close', ChevronDown, close),
})

/** The same while it shows a form. */
export const formFooter = (footerTitle: string, back: () => void, submit: () => void) => ({
  footerTitle,
  footerLeft: icon('Back', ArrowLeft, back),
  footerRight: icon('Save', Check, submit),
})
