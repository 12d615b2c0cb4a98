/** A part of a picture, as fractions of its width and height. */
interface PicturePart {
  x: number
  y: number
  width: number
  height: number
}

/** Writes a part of a picture into a new file and gives its address. Of a larger part it keeps `longest` pixels on the longer side. */
export type CutPicture = (uri: string, part: PicturePart, longest?: number) => Promise<string>

/** Pixels on the longer side: sharp on every screen, and quickly sent. */
export const LONGEST = 2048
export const QUALITY = 0.9
/** In the endings and types of photos, which are smaller as JPEG. That knows no transparency, so the rest become PNG. */
export const PHOTO = /jpe?g|hei|avif/i
