/** What the media store tells about a file that it has taken. */
export interface UploadedFile {
  address: string
  width: number
  height: number
  /** Seconds; 0 for a picture. */
  duration: number
  /** Frames out of a video, to choose its cover from. */
  covers: Cover[]
}

export interface Cover {
  url: string
  width: number
  height: number
}
