import { faFacebook } from '@fortawesome/free-brands-svg-icons/faFacebook'
import { faInstagram } from '@fortawesome/free-brands-svg-icons/faInstagram'
import { faPinterest } from '@fortawesome/free-brands-svg-icons/faPinterest'
import { faTiktok } from '@fortawesome/free-brands-svg-icons/faTiktok'
import { faTwitter } from '@fortawesome/free-brands-svg-icons/faTwitter'
import { faYoutube } from '@fortawesome/free-brands-svg-icons/faYoutube'
import NotebookPen from 'lucide-react-native/icons/notebook-pen'
import { COLORS } from '@/core/look/styles'
import type { VectorIcon } from '@/types/vectorIcon'

const BLACK = COLORS.weightBlack

/** The marks of the places that creators are followed in, each in its own colour. Black ones turn white on black. */
const MARKS: Record<string, [icon: VectorIcon, color: string]> = {
  Instagram: [faInstagram, '#E1306C'],
  TikTok: [faTiktok, BLACK],
  Youtube: [faYoutube, '#FF0000'],
  Pinterest: [faPinterest, '#E60023'],
  Twitter: [faTwitter, '#1DA1F2'],
  Facebook: [faFacebook, '#1877F2'],
  Blog: [NotebookPen, BLACK],
}

export function returnSource(title: string, isOnBlack: boolean) {
  const mark = MARKS[title]
  if (!mark) return undefined
  const [icon, color] = mark
  return { icon, color: isOnBlack && color === BLACK ? COLORS.white : color }
}
