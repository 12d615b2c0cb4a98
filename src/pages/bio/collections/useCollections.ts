import { useMemo } from 'react'
import { useAppSelector } from '@/store/rootStore'
import type { Collection, CollectionEdit } from '@/types/feed'

/** A new collection has no id until the service knows it. */
function withEdit(collections: Collection[], { id, name, contents }: CollectionEdit): Collection[] {
  if (!name || collections.some(other => other.name === name)) return collections
  if (id) return collections.map(other => (other.id === id ? { ...other, name } : other))
  return [{ id, name, itemCount: contents.length }, ...collections]
}

/** The creator's collections as she last saved them, also while the service hasn't heard of it. */
export function useCollections() {
  const stored = useAppSelector(state => state.collections.collectionsList)
  const unsaved = useAppSelector(state => state.collections.unsavedEdits)
  return useMemo(() => unsaved.reduce(withEdit, stored), [stored, unsaved])
}
