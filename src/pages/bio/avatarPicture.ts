import { resizeImageUrl } from '@/utils/resizeImageUrl'

/** Of the picture's frame on a page of each style. */
const WIDTHS: Record<string, number | undefined> = { module3: 220, module6: 376, module7: 188 }

/** The creator's picture as her page shows it. Whoever takes the same copy has it offline too. */
export const avatarPicture = (src: string, style = '') => ({ uri: resizeImageUrl(src, WIDTHS[style] ?? 376) })
