import { useMemo } from 'react'
import { shallowEqual } from 'react-redux'
import { unsentCollections } from '@/actions/bio/saveCollection'
import { useAppSelector } from '@/store/rootStore'
import type { Collection, CollectionEdit } from '@/types/feed'

/** A new collection has no id until the service knows it, and no entries until it has taken them. */
function withEdit(collections: Collection[], { id, name, itemCount = 0 }: CollectionEdit): Collection[] {
  const isEdited = (other: Collection) => (id ? other.id === id : other.name === name)
  if (!id && name && !collections.some(isEdited)) return [{ id, name, itemCount }, ...collections]
  return collections.map(other => (isEdited(other) ? { ...other, name: name || other.name, itemCount } : other))
}

/** The creator's collections as she last saved them, also while the service hasn't heard of it. */
export function useCollections() {
  const stored = useAppSelector(state => state.collections.collectionsList)
  const unsaved = useAppSelector(unsentCollections, shallowEqual)
  return useMemo(() => unsaved.reduce(withEdit, stored), [stored, unsaved])
}
