import { cssClass } from './cssClass'
import type { OutlineProps } from './Outline.types'

/** A ground picture: a browser builds, lays out and paints it far sooner than an `svg` element. */
export function Outline({ path, size, color, fill = 'none', strokeWidth }: OutlineProps) {
  const look = `${size} ${color} ${fill} ${strokeWidth} ${path}`
  let name = classes.get(look)
  if (!name) {
    const line = `stroke="${color}" stroke-width="${strokeWidth}" stroke-linecap="round" stroke-linejoin="round"`
    const drawing = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24"><path fill="${fill}" ${line} d="${path}"/></svg>`
    const ground = `url("data:image/svg+xml,${encodeURIComponent(drawing)}") center / contain no-repeat`
    name = cssClass(`width: ${size}px; height: ${size}px; flex-shrink: 0; background: ${ground}`)
    classes.set(look, name)
  }
  return <div className={name} />
}

const classes = new Map<string, string>()
