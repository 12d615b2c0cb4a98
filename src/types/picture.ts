/** An address on the network, or a picture among the app's own files. */
export type Picture = { uri?: string; headers?: Record<string, string> } | number

export type PicturePriority = 'low' | 'normal' | 'high'
