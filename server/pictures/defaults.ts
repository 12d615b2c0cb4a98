import { DEFAULT_AVATARS, DEFAULT_COVER } from '@/utils/template/defaultPictures'
import { box, oval, solid, svg } from './svg'

export const DEFAULT_GROUND = '#efece6'

/** Stands in for a portrait, drawn as in the app. */
const silhouette = () =>
  svg(
    800,
    800,
    box(0, 0, 800, 800, DEFAULT_GROUND) +
      oval(400, 336, 272, 272, '#b9b4ab') +
      '<path d="M112 800 c16 -192 136 -280 288 -280 s272 88 288 280 z" fill="#b9b4ab"/>',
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
  [DEFAULT_AVATARS.module3]: silhouette,
  [DEFAULT_AVATARS.module6]: silhouette,
  [DEFAULT_AVATARS.module7]: silhouette,
  [DEFAULT_COVER]: hills,
}
