import { type ReactNode, useEffect, useRef, useState } from 'react'
import { type ScrollViewProps, StyleSheet, View } from 'react-native'
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated'
import refreshDotsAnimation from '@/assets/animations/refreshDots.json'
import { KelpaRefreshControl } from '@/components/lists/KelpaRefreshControl'
import { Icon } from '@/components/pictures/Icon'
import { COLORS, SIZES } from '@/core/look/styles'
import { ActionBarPlus } from './ActionBarPlus'
import { Pager, type PagerHandle } from './Pager'

const BAND_HEIGHT = 80

interface Tab {
  key: string
  title: string
}

/** To be spread over the scroll view or list that fills a tab. */
type ScrollProps = Pick<
  ScrollViewProps,
  'contentContainerStyle' | 'refreshControl' | 'scrollEventThrottle' | 'onScroll'
>

interface CollapsibleProps {
  renderScrollHeader: () => ReactNode
  navigationState: { index: number; routes: Tab[] }
  renderScene: (scene: { route: Tab; scroll: ScrollProps }) => ReactNode
  onIndexChange: (index: number) => void
  initialLayout?: { width: number }
  onStartRefresh?: () => void
  isRefreshing?: boolean
  renderTabBar?: () => ReactNode
}

/** Tabs under a shared header that slides away with the open tab's list. */
export function CollapsibleWithRecyclerView({
  renderScrollHeader,
  navigationState: { index, routes },
  renderScene,
  onIndexChange,
  initialLayout = { width: SIZES.width },
  onStartRefresh,
  isRefreshing,
  renderTabBar,
}: CollapsibleProps) {
  const pager = useRef<PagerHandle>(null)
  const offsets = useRef<Record<string, number>>({})
  const openTab = routes[index]?.key ?? ''
  const [headerHeight, setHeaderHeight] = useState(0)
  const [height, setHeight] = useState(0)
  const hidden = useSharedValue(0)
  const header = useAnimatedStyle(() => ({ transform: [{ translateY: -hidden.get() }] }))

  useEffect(() => {
    pager.current?.goTo(index)
    hidden.set(withTiming(Math.min(offsets.current[openTab] ?? 0, headerHeight)))
  }, [index, openTab, headerHeight, hidden])

  const scrollOf = ({ key }: Tab): ScrollProps => ({
    contentContainerStyle: { paddingTop: height },
    scrollEventThrottle: 16,
    refreshControl: onStartRefresh && (
      <KelpaRefreshControl
        isRefreshing={isRefreshing}
        onRefresh={onStartRefresh}
        progressViewOffset={height}
        indicator={{
          height: BAND_HEIGHT,
          picture: <Icon type="lottie" lottieSource={refreshDotsAnimation} style={styles.band} />,
        }}
      />
    ),
    onScroll({ nativeEvent }) {
      const offset = Math.max(0, nativeEvent.contentOffset.y)
      offsets.current[key] = offset
      if (key === openTab) hidden.set(Math.min(offset, headerHeight))
    },
  })

  return (
    <View style={styles.page}>
      <Pager ref={pager} width={initialLayout.width} onIndexChange={onIndexChange}>
        {routes.map(route => (
          <View key={route.key} style={styles.page}>
            {renderScene({ route, scroll: scrollOf(route) })}
          </View>
        ))}
      </Pager>
      <Animated.View style={[styles.header, header]} onLayout={event => setHeight(event.nativeEvent.layout.height)}>
        <View onLayout={event => setHeaderHeight(event.nativeEvent.layout.height)}>{renderScrollHeader()}</View>
        {renderTabBar?.() ?? (
          <ActionBarPlus
            data={routes.map(({ title, key }) => ({ name: title, selected: key === openTab }))}
            onSelected={(_, tab) => onIndexChange(tab)}
          />
        )}
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flex: 1, overflow: 'hidden' },
  header: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: COLORS.white },
  band: { width: BAND_HEIGHT, height: BAND_HEIGHT, backgroundColor: 'transparent' },
})
