export interface CropFrame {
  width: number
  height: number
  /** Only what the creator sees: the file is always the whole rectangle. */
  shape: 'square' | 'circle' | 'arc'
}

/** On the design grid, by the numbers that screens pass along. */
export const ALL_RATIO: Record<number, CropFrame | undefined> = {
  // posts: 1:1, 3:4, 4:5, 9:16, 16:9
  0: { width: 594, height: 594, shape: 'square' },
  1: { width: 594, height: 794, shape: 'square' },
  2: { width: 594, height: 744, shape: 'square' },
  3: { width: 594, height: 1060, shape: 'square' },
  4: { width: 594, height: 331, shape: 'square' },
  // the page's header
  10: { width: 680, height: 148, shape: 'square' },
  // the creator on her page, in each of its styles
  20: { width: 682, height: 682, shape: 'circle' },
  21: { width: 682, height: 1042, shape: 'arc' },
  22: { width: 680, height: 472, shape: 'square' },
}
