import type { OutlineProps } from './Outline.types'

// Long lists hold hundreds of icons. A browser lays out and paints a picture far sooner than an `svg` element, and keeps
// each for all its places. It reads addresses of this kind at once, so that none comes later than the text beside it.

export function Outline({ path, size, color, fill = 'none', strokeWidth }: OutlineProps) {
  const line = `stroke="${color}" stroke-width="${strokeWidth}" stroke-linecap="round" stroke-linejoin="round"`
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24"><path fill="${fill}" ${line} d="${path}"/></svg>`
  return (
    <img
      src={`data:image/svg+xml,${encodeURIComponent(drawing)}`}
      alt=""
      width={size}
      height={size}
      style={{ pointerEvents: 'none' }}
    />
  )
}
