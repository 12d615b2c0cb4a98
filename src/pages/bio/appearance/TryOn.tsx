import { createNextState as produce } from '@reduxjs/toolkit'
import { createContext, type ReactNode, startTransition, useCallback, useContext, useMemo, useState } from 'react'
import type { PageChange } from '@/actions/bio/editor'
import type { BioTemplate, TemplateNode } from '@/types/template'

/** Shows a change on the page without making it; nothing takes it off again. */
export type TryOn = (change?: PageChange) => void

const TryOnContext = createContext<TryOn>(() => {})
const ChangeContext = createContext<PageChange | undefined>(undefined)

export const useTryOn = () => useContext(TryOnContext)

/** Around an editor, whose page then shows what is tried on, as often as a finger moves. Nothing else is drawn anew. */
export function FittingRoom({ children }: { children: ReactNode }) {
  const [change, setChange] = useState<PageChange>()
  // Between the frames, and never twice for one of them: the finger goes first.
  const tryOn = useCallback<TryOn>(next => startTransition(() => setChange(() => next)), [])
  return (
    <TryOnContext value={tryOn}>
      <ChangeContext value={change}>{children}</ChangeContext>
    </TryOnContext>
  )
}

const TreeContext = createContext<TemplateNode[]>([])

/** Around a page whose parts show what is tried on. */
export function TriedPage({ page, children }: { page: BioTemplate; children: ReactNode }) {
  const { parentId, templateOptions = NO_TREE } = page
  const change = useContext(ChangeContext)
  const tree = useMemo(
    () => (change ? produce(templateOptions, tree => change(tree, parentId)) : templateOptions),
    [parentId, templateOptions, change],
  )
  return <TreeContext value={tree}>{children}</TreeContext>
}

const NO_TREE: TemplateNode[] = []

/** A part of the page, drawn from the tree with what is tried on. */
export const Tried = ({ children }: { children: (tree: TemplateNode[]) => ReactNode }) =>
  children(useContext(TreeContext))
