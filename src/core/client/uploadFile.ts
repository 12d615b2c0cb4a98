import type { AxiosProgressEvent } from 'axios'
import { filePart } from '@/platform/media/filePart'
import type { UploadedFile } from '@/types/media'
import { uploadedFile } from '@/utils/answers/media'
import { RequestError } from '@/utils/RequestError'
import { _post } from './client'
import { whileAwake } from './whileAwake'

/** Bytes per millisecond: a slower connection counts as broken. */
const SLOWEST = 30
const PATIENCE = 60_000

interface Upload {
  /** Where the file lies on the device. */
  path: string
  /** The media store wants "image/png" for every picture, whatever it holds. */
  type: string
  /** Gets the part that has been sent, from 0 to 1. */
  onProgress?: (sent: number) => void
  /** What the file is for: a newer one takes its place there. */
  purpose?: string
  signal?: AbortSignal
}

/** Puts a file into the media store. */
export async function uploadFile({ path, type, onProgress, purpose, signal }: Upload): Promise<UploadedFile> {
  const { part, size } = await filePart(path, type)
  const form = new FormData()
  form.append('file', part)

  const file = await whileAwake(() =>
    _post(
      {
        apiUrl: '/paas/s3/object/kelpa-downloads',
        headers: { 'cache-control': 'no-cache' },
        data: form,
        timeout: PATIENCE + size / SLOWEST,
        purpose,
        signal,
        onUploadProgress: ({ loaded, total }: AxiosProgressEvent) => onProgress?.(total ? loaded / total : 0),
      },
      uploadedFile,
    ),
  )
  if (!file.address) throw new RequestError('The media store tells no address')
  return file
}
