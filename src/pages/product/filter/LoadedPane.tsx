import type { ReactNode } from 'react'
import { LoadingPage } from '@/components/waiting/LoadingPage'
import { OfflinePage } from '@/components/waiting/OfflinePage'
import { type Step, useAppDispatch } from '@/store/rootStore'

interface LoadedPaneProps {
  isEmpty: boolean
  isLoading: boolean
  hasFailed: boolean
  /** Asks for the options once more. */
  load: () => Step
  children: ReactNode
}

/** Options as soon as there are any: those of the last visit show while they are loaded anew. */
export function LoadedPane({ isEmpty, isLoading, hasFailed, load, children }: LoadedPaneProps) {
  const dispatch = useAppDispatch()
  if (isEmpty && isLoading) return <LoadingPage />
  if (isEmpty && hasFailed) return <OfflinePage reload={() => void dispatch(load())} />
  return children
}
