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

/** For the shallow strip above a profile. */
const hills = () =>
  svg(
    1500,
    340,
    box(0, 0, 1500, 340, '#f1e6dd') +
      oval(1090, 110, 150, 150, '#e2b79c') +
      solid('M0 190 Q370 90 800 180 T1500 130 V340 H0 Z', '#dcc3b1') +
      solid('M0 250 Q460 180 930 245 T1500 215 V340 H0 Z', '#c9a58e') +
      solid('M0 305 Q400 260 830 300 T1500 275 V340 H0 Z', '#a97f68'),
  )

/** The pictures that a new page starts with, by their paths on the static host. */
export const defaultPictures: Record<string, () => string> = {
  [DEFAULT_AVATARS.module3]: () => silhouette(colours.sand),
  [DEFAULT_AVATARS.module6]: () => silhouette(colours.grey),
  [DEFAULT_AVATARS.module7]: () => silhouette(colours.rose),
  [DEFAULT_COVER]: hills,
}
