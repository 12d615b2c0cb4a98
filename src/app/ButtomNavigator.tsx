import type { BottomTabBarProps } from '@react-navigation/bottom-tabs'
import { Pressable, StyleSheet, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { isSmallScreen } from '@/core/look/isSmallScreen'
import { pt } from '@/core/look/pt'
import { COLORS, FONTS, SIZES } from '@/core/look/styles'
import { notePress } from '@/platform/screenReader/readerPlace'
import { TAB_ROLE } from '@/platform/screenReader/spoken'
import { useAppSelector } from '@/store/rootStore'
import type { TabRoutes } from '@/types/routes'
import { TabIcon } from './TabIcon'

/** The tab bar. */
export function ButtomNavigator({ state, navigation }: Pick<BottomTabBarProps, 'state' | 'navigation'>) {
  const insets = useSafeAreaInsets()
  const paddingBottom = Math.max(isSmallScreen() ? 0 : pt(68), insets.bottom)

  const press = (route: (typeof state.routes)[number], isOpen: boolean) => {
    const event = navigation.emit({ type: 'tabPress', target: route.key, canPreventDefault: true })
    if (!isOpen && !event.defaultPrevented) navigation.navigate(route.name)
  }

  return (
    <View role="tablist" style={[styles.bar, { height: pt(98) + paddingBottom, paddingBottom }]}>
      {state.routes.map((route, index) => {
        const tab = route.name as keyof TabRoutes
        const isOpen = index === state.index
        const color = isOpen ? COLORS.black2 : COLORS.gray14
        return (
          <Pressable
            key={route.key}
            role={TAB_ROLE}
            aria-selected={isOpen}
            style={styles.cell}
            onPress={({ currentTarget }) => {
              notePress(currentTarget)
              press(route, isOpen)
            }}
            onLongPress={() => navigation.emit({ type: 'tabLongPress', target: route.key })}
          >
            <TabIcon tab={tab} isOpen={isOpen} size={SIZES.iconWidth} color={color} />
            <Text style={[styles.label, { color }]}>{tab === 'Product' ? 'Products' : tab}</Text>
          </Pressable>
        )
      })}
      <PopShadow isHomeOpen={state.index === 0} />
    </View>
  )
}

/** Continues the shadow of the new-user pop-up, which covers only the Home page. */
function PopShadow({ isHomeOpen }: { isHomeOpen: boolean }) {
  const isPopOpen = useAppSelector(state => state.activityPop.showActivityPopVisible)
  return isHomeOpen && isPopOpen ? <View style={styles.shadow} /> : null
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', zIndex: 1, backgroundColor: COLORS.white },
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  label: { ...FONTS.SFProText500, fontSize: SIZES.fontSize20, lineHeight: SIZES.lineHeight24 },
  shadow: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.64)' },
})
