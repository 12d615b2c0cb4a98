/*
 * Draws a present as a complete SVG in fixed colours, whatever fields it gets; the ribbon comes
 * last because it crosses both paper and lid.
 */
import { box, colours, darker, line, oval, solid, svg } from './svg'

/** A wrapped present. */
export function gift(_fields: object) {
  const paper = colours.berry
  const ribbon = colours.mustard
  return svg(
    240,
    240,
    oval(120, 222, 180, 20, '#000', 'opacity=".15"') +
      solid('M40 110 H200 V216 Q120 226 40 216 Z', paper) +
      solid('M28 82 H212 V116 H28 Z', darker(paper, 0.15)) +
      box(106, 82, 28, 138, ribbon) +
      line('M120 82 C60 10 30 70 120 82 C210 70 180 10 120 82', ribbon, 16),
  )
}
