import { createNextState as produce } from '@reduxjs/toolkit'
import { startTransition, useCallback, useMemo, useState } from 'react'
import type { PageChange } from '@/actions/bio/editor'
import type { TryOn } from '@/pages/bio/appearance/TryOn'
import type { BioTemplate } from '@/types/template'

/** The page with a change that is only tried on, and how to try one on: as often as a finger moves. */
export function useTriedPage(page: BioTemplate | undefined) {
  const [change, setChange] = useState<PageChange>()
  // Between the frames, and never twice for one of them: the finger goes first.
  const tryOn = useCallback<TryOn>(next => startTransition(() => setChange(() => next)), [])

  const triedPage = useMemo(() => {
    if (!page || !change) return page
    const templateOptions = produce(page.templateOptions ?? [], tree => change(tree, page.parentId))
    return { ...page, templateOptions }
  }, [page, change])
  return { triedPage, tryOn }
}
