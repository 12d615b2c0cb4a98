import { type ReactElement, type ReactNode, useEffect, useState } from 'react'
import { Platform, RefreshControl, type ScrollViewProps, type StyleProp, type ViewStyle } from 'react-native'
import { LoadingDots } from '@/components/waiting/LoadingDots'
import { pt } from '@/core/look/pt'
import { PullArea } from '@/platform/views/PullArea'

const DOTS_HEIGHT = pt(32) + 40
/** A reload that is over at once still shows, and one that never begins doesn't hold the header open. */
const LEAST_TIME = 400

interface RefreshControlProps {
  /** True while the owner reloads. */
  isRefreshing?: boolean
  onRefresh?: () => void
  /** Where the content begins, if something lies over the top of the list. */
  progressViewOffset?: number
  /** Shown while the list is pulled and reloads, in place of the three dots. */
  indicator?: { height: number; picture: ReactNode }
  /** Both come from the scroll view that this is the `refreshControl` of. */
  style?: StyleProp<ViewStyle>
  children?: ReactElement<ScrollViewProps>
}

/**
 * Pull to refresh. Give it to a list or a scroll view as its `refreshControl`. A page that reloads by itself shows
 * nothing: an iPhone would push it down for the wheel, wherever the creator has scrolled to.
 */
export function KelpaRefreshControl({
  isRefreshing = false,
  onRefresh,
  progressViewOffset = 0,
  indicator: { height, picture } = { height: DOTS_HEIGHT, picture: <LoadingDots /> },
  style,
  children,
}: RefreshControlProps) {
  const [isWaiting, setWaiting] = useState(isRefreshing)

  function refresh() {
    setWaiting(true)
    onRefresh?.()
  }

  useEffect(() => {
    if (!isWaiting || isRefreshing) return
    const timer = setTimeout(() => setWaiting(false), LEAST_TIME)
    return () => clearTimeout(timer)
  }, [isWaiting, isRefreshing])

  if (Platform.OS === 'ios') {
    return <RefreshControl refreshing={isWaiting} onRefresh={refresh} progressViewOffset={progressViewOffset} />
  }
  return (
    <PullArea
      header={picture}
      headerHeight={height}
      top={progressViewOffset}
      isHeld={isWaiting}
      onRelease={isFar => isFar && !isWaiting && refresh()}
      style={style}
      scrollView={children}
    />
  )
}
