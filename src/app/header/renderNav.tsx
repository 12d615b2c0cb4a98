import type { ReactNode } from 'react'
import { BackButton } from '@/components/header/BackButton'
import { CancelButton } from '@/components/header/CancelButton'
import { CloseButton } from '@/components/header/CloseButton'
import { HeaderTitle } from '@/components/header/HeaderTitle'
import type { RouteHeader, TabHeader } from '@/components/header/RouteHeader'
import { Guard } from '@/components/screens/Guard'
import { LazyPart } from '@/components/screens/lazyPart'
import type { Load } from '@/components/screens/useLoaded'
import type { NavBarConfig } from './EditProductNav'

/** The header of a screen. It has a way back from the start, even while its own pieces are still coming. */
export function renderNav({ leave = 'back', leaveEvent, ...header }: RouteHeader): NavBarConfig {
  const close = <CloseButton {...leaveEvent} />
  const waysBack: Record<typeof leave, Partial<NavBarConfig>> = {
    back: { left: <BackButton {...leaveEvent} /> },
    close: { left: close },
    closeRight: { right: close },
    cancelRight: { right: <CancelButton /> },
  }
  return renderTabNav(header, waysBack[leave])
}

/** The header over a tab: nothing leads back from there. */
export function renderTabNav(header: TabHeader, first: Partial<NavBarConfig> = {}): NavBarConfig {
  const { title, display, titleStyle, left, middle, right } = header
  return {
    left: piece(left, first.left),
    middle: piece(middle, title && <HeaderTitle text={title} display={display} style={titleStyle} />),
    right: right === null ? null : piece(right, first.right),
  }
}

const piece = (load: Load | undefined, fallback: ReactNode) =>
  load ? (
    <Guard instead={() => fallback}>
      <LazyPart load={load} fallback={fallback} />
    </Guard>
  ) : (
    fallback
  )
