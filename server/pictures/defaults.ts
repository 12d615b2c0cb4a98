import { DEFAULT_AVATARS, DEFAULT_COVER } from '@/utils/template/defaultPictures'
import { box, colours, lighter, oval, solid, svg } from './svg'

/** Nobody in particular. */
const silhouette = (colour: string) =>
  svg(
    800,
    832,
    box(0, 0, 800, 832, lighter(colour, 0.55)) +
      oval(400, 330, 250, 290, lighter(colour, 0.15)) +
      solid('M120 832 C130 620 260 540 400 540 C540 540 670 620 680 832 Z', lighter(colour, 0.15)),
  )

const hills = () =>
  svg(
    1125,
    900,
    box(0, 0, 1125, 900, '#f1e6dd') +
      oval(820, 260, 210, 210, '#e2b79c') +
      solid('M0 560 Q280 380 600 520 T1125 430 V900 H0 Z', '#dcc3b1') +
      solid('M0 700 Q350 560 700 690 T1125 620 V900 H0 Z', '#c9a58e') +
      solid('M0 820 Q300 740 620 810 T1125 770 V900 H0 Z', '#a97f68'),
  )

/** The pictures that a new page starts with, by their paths on the static host. */
export const defaultPictures: Record<string, () => string> = {
  [DEFAULT_AVATARS.module3]: () => silhouette(colours.sand),
  [DEFAULT_AVATARS.module6]: () => silhouette(colours.grey),
  [DEFAULT_AVATARS.module7]: () => silhouette(colours.rose),
  [DEFAULT_COVER]: hills,
}
