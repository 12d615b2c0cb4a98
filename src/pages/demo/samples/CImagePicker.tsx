import { useEffect } from 'react'
import { TextButton } from '@/components/buttons/TextButton'
import { askPermission } from '@/platform/system/askPermission'

const STORAGE = {
  title: 'My App Storage Permission',
  message: 'My App needs access to your storage so you can save your photos',
}
const CAMERA = {
  title: 'Camera Permission',
  message: 'the project needs access to your camera so you can take awesome pictures.',
}

/** Asks for what taking pictures would need. */
export function CImagePicker() {
  useEffect(() => {
    askPermission?.('storage', STORAGE).catch(() => {})
    askPermission?.('camera', CAMERA).catch(() => {})
  }, [])

  return <TextButton title="take a picture" size="small" color="light" />
}
