import { useEffect, useRef } from 'react'
import { uploadFile } from '@/core/client/uploadFile'

/** Uploads that end with their screen, also those that would only begin after it has gone. */
export function useUploads() {
  const leaving = useRef<AbortController>(undefined)
  useEffect(() => {
    const controller = new AbortController()
    leaving.current = controller
    return () => controller.abort()
  }, [])

  return (upload: Omit<Parameters<typeof uploadFile>[0], 'signal'>) =>
    uploadFile({ ...upload, signal: leaving.current?.signal })
}
