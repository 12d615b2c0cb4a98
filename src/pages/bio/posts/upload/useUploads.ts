import { useEffect, useRef } from 'react'
import { uploadFile } from '@/core/client/uploadFile'

/** Uploads that end with their screen. */
export function useUploads() {
  const leaving = useRef<AbortController>(undefined)
  useEffect(() => () => leaving.current?.abort(), [])

  return (upload: Omit<Parameters<typeof uploadFile>[0], 'signal'>) => {
    leaving.current ??= new AbortController()
    return uploadFile({ ...upload, signal: leaving.current.signal })
  }
}
