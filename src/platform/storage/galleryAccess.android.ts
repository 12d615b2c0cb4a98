import { askPermission } from '@/platform/system/askPermission.android'
import type { GalleryAccess } from './pictures.types'

export async function galleryAccess(): Promise<GalleryAccess> {
  const { answer } = await askPermission('storage')
  return ({ granted: 'granted', denied: 'refused', never_ask_again: 'blocked' } as const)[answer]
}
