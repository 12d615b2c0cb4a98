import { useMemo } from 'react'
import { shallowEqual } from 'react-redux'
import { unsentCollections } from '@/actions/bio/saveCollection'
import { useAppSelector } from '@/store/rootStore'
import type { Collection, CollectionEdit } from '@/types/feed'

/** A new collection has no id until the service knows it, and no entries until it has taken them. */
function withEdit(collections: Collection[], { id, name, contents, wasSent }: CollectionEdit): Collection[] {
  if (!name) return collections
  const isEdited = (other: Collection) => (id ? other.id === id : other.name === name)
  const shown = { name, ...((!id || wasSent) && { itemCount: contents.length }) }
  if (id || collections.some(isEdited))
    return collections.map(other => (isEdited(other) ? { ...other, ...shown } : other))
  return [{ id, name, itemCount: contents.length }, ...collections]
}

/** The creator's collections as she last saved them, also while the service hasn't heard of it. */
export function useCollections() {
  const stored = useAppSelector(state => state.collections.collectionsList)
  const unsaved = useAppSelector(unsentCollections, shallowEqual)
  return useMemo(() => unsaved.reduce(withEdit, stored), [stored, unsaved])
}
