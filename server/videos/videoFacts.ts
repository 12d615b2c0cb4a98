interface VideoFacts {
  width: number
  height: number
  /** Seconds. */
  duration: number
}

/** What the header of an MP4 or QuickTime file tells; nothing for other kinds. */
export function videoFacts(file: Buffer): VideoFacts | undefined {
  const movie = file.indexOf('mvhd')
  const track = pictureTrack(file)
  if (movie < 0 || !track) return undefined

  const isLong = file[movie + 4] === 1
  const timescale = file.readUInt32BE(movie + (isLong ? 24 : 16))
  const length = isLong ? Number(file.readBigUInt64BE(movie + 28)) : file.readUInt32BE(movie + 20)
  return { ...track, duration: timescale && Math.round(length / timescale) }
}

/** Sound has a track too, without a size. */
function pictureTrack(file: Buffer) {
  for (let at = file.indexOf('tkhd'); at >= 0; at = file.indexOf('tkhd', at + 4)) {
    const matrix = at + (file[at + 4] === 1 ? 56 : 44)
    const width = file.readUInt16BE(matrix + 36)
    const height = file.readUInt16BE(matrix + 40)
    // Phones store an upright video lying on its side.
    const liesOnSide = file.readInt32BE(matrix) === 0
    if (width && height) return liesOnSide ? { width: height, height: width } : { width, height }
  }
  return undefined
}
