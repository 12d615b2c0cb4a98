import { pt } from '@/core/look/pt'

// The part of a photo that is cut out, in the photo's own frame as it is shown.

export interface Size {
  width: number
  height: number
}

export interface Box {
  left: number
  top: number
  right: number
  bottom: number
}

type Side = keyof Box

const INSET = pt(28)
const LEAST = pt(180)
/** How far from the box a finger still finds its edge. */
const OUTSIDE = 12

/** Small photos keep room to move in. */
const insetOf = ({ width, height }: Size) => Math.min(INSET, width / 8, height / 8)

export function firstBox(photo: Size): Box {
  const inset = insetOf(photo)
  return { left: inset, top: inset, right: photo.width - inset, bottom: photo.height - inset }
}

/** The sides that a finger at this place of the photo pulls: two at a corner, all in the middle of the box. */
export function sidesAt(x: number, y: number, box: Box): Side[] {
  'worklet'
  const [left, right, top, bottom] = [x - box.left, box.right - x, y - box.top, box.bottom - y]
  const isNear = (distance: number, reach: number) => distance >= -OUTSIDE && distance <= reach

  if (isNear(right, 31) && isNear(top, 81)) return ['right', 'top']
  if (isNear(right, 31) && isNear(bottom, 31)) return ['right', 'bottom']
  if (isNear(left, 81) && isNear(bottom, 31)) return ['left', 'bottom']
  if (isNear(left, 81) && isNear(top, 31)) return ['left', 'top']
  if (Math.min(left, right, top, bottom) < -OUTSIDE) return []
  if (isNear(right, 20)) return ['right']
  if (isNear(bottom, 20)) return ['bottom']
  if (isNear(left, 20)) return ['left']
  if (isNear(top, 20)) return ['top']
  return ['left', 'top', 'right', 'bottom']
}

/** A side stays where it is rather than leave the photo or come too close to the side across. */
export function canLie(side: Side, place: number, box: Box, photo: Size) {
  'worklet'
  const isAcross = side === 'left' || side === 'right'
  const length = isAcross ? photo.width : photo.height
  if (place < 0 || place > length) return false

  const moved = { ...box, [side]: place }
  const span = isAcross ? moved.right - moved.left : moved.bottom - moved.top
  return span > Math.min(LEAST + 1, length / 2)
}

export function movedBy({ x, y }: { x: number; y: number }, { left, top, right, bottom }: Box): Box {
  'worklet'
  return { left: left + x, top: top + y, right: right + x, bottom: bottom + y }
}

/** How far a box has to slide to lie within the photo again. */
export function wayBack(box: Box, photo: Size) {
  'worklet'
  return {
    x: Math.max(0, -box.left) - Math.max(0, box.right - photo.width),
    y: Math.max(0, -box.top) - Math.max(0, box.bottom - photo.height),
  }
}
