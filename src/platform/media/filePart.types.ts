/** A file of the device as a form takes it, with its size in bytes. */
export type FilePart = (path: string, type: string) => Promise<{ part: Blob; size: number }>
