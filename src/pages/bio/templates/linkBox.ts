import { pt } from '@/core/look/pt'

/** A link button's box from its web style: one web pixel is two units of the design grid. */
export function linkBox({ borderRadius, borderWidth, backgroundColor, borderColor }: Record<string, string> = {}) {
  return {
    // "Large" corners would touch the text of a button this low.
    borderRadius: units(borderRadius === '18px' ? '15px' : borderRadius),
    borderWidth: units(borderWidth),
    ...(backgroundColor && { backgroundColor }),
    ...(borderColor && { borderColor }),
  }
}

const units = (length: string | number | undefined) =>
  typeof length === 'string' ? pt(2 * (Number.parseFloat(length) || 0)) : length
