import { File } from 'expo-file-system'
import type { FilePart } from './filePart.types'

export const filePart: FilePart = async (path, type) => {
  const uri = path.includes('://') ? path : `file://${path}`
  // React Native's forms read the file by its address.
  const part = { uri, type, name: path.split('/').pop() } as unknown as Blob
  return { part, size: new File(uri).size }
}
