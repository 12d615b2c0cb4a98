import { useEffect, useRef } from 'react'
import { uploadFile } from '@/core/client/uploadFile'
import type { UploadedFile } from '@/types/media'

/** Uploads that end with their screen, also those that would only begin after it has gone. No file is sent again. */
export function useUploads() {
  const leaving = useRef<AbortController>(undefined)
  const last = useRef<{ path: string; file: UploadedFile }>(undefined)
  useEffect(() => {
    const controller = new AbortController()
    leaving.current = controller
    return () => controller.abort()
  }, [])

  return async (upload: Omit<Parameters<typeof uploadFile>[0], 'signal'>) => {
    if (last.current?.path === upload.path) return last.current.file
    const file = await uploadFile({ ...upload, signal: leaving.current?.signal })
    last.current = { path: upload.path, file }
    return file
  }
}
