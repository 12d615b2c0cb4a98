import Svg, { Path } from 'react-native-svg'
import type { TabRoutes } from '@/types/routes'

/** Drawn on lucide's grid: the body is filled while the tab is open, the detail then shows in white. */
const drawings: Record<keyof TabRoutes, { body: string; detail?: string }> = {
  Home: {
    body: 'M3 10a2 2 0 0 1 .709-1.528l7-6a2 2 0 0 1 2.582 0l7 6A2 2 0 0 1 21 10v9a2 2 0 0 1-2 2H5a2 2 0 0 1-2-2z',
    detail: 'M9 17h6',
  },
  BIO: {
    body: 'M7 2h10a2 2 0 0 1 2 2v16a2 2 0 0 1-2 2H7a2 2 0 0 1-2-2V4a2 2 0 0 1 2-2z',
    detail: 'M12 6a2 2 0 0 1 0 4 2 2 0 0 1 0-4M9 14h6M9 18h6',
  },
  Data: {
    body: 'M4 13h2a1 1 0 0 1 1 1v6a1 1 0 0 1-1 1H4a1 1 0 0 1-1-1v-6a1 1 0 0 1 1-1zM11 3h2a1 1 0 0 1 1 1v16a1 1 0 0 1-1 1h-2a1 1 0 0 1-1-1V4a1 1 0 0 1 1-1zM18 8h2a1 1 0 0 1 1 1v11a1 1 0 0 1-1 1h-2a1 1 0 0 1-1-1V9a1 1 0 0 1 1-1z',
  },
  Product: {
    body: 'M3.4 5.467a2 2 0 0 0-.4 1.2V20a2 2 0 0 0 2 2h14a2 2 0 0 0 2-2V6.667a2 2 0 0 0-.4-1.2l-2-2.667A2 2 0 0 0 17 2H7a2 2 0 0 0-1.6.8z',
    detail: 'M16 10a4 4 0 0 1-8 0',
  },
  Retailers: {
    body: 'M4 11.5V19a2 2 0 0 0 2 2h12a2 2 0 0 0 2-2v-7.5A3.2 3.2 0 0 0 22 8.6a2 2 0 0 0-.3-1l-2.2-3.7A2 2 0 0 0 17.8 3H6.2a2 2 0 0 0-1.7.9L2.3 7.6a2 2 0 0 0-.3 1 3.2 3.2 0 0 0 2 2.9z',
    detail: 'M4 11.5a3 3 0 0 0 4.8-2.5 3.2 3.2 0 0 0 6.4 0 3 3 0 0 0 4.8 2.5M9.5 17h5',
  },
}

interface TabIconProps {
  tab: keyof TabRoutes
  isOpen: boolean
  size: number
  color: string
}

export function TabIcon({ tab, isOpen, size, color }: TabIconProps) {
  const { body, detail } = drawings[tab]
  return (
    <Svg width={size} height={size} viewBox="0 0 24 24" strokeWidth={1.75} strokeLinecap="round" strokeLinejoin="round">
      <Path d={body} stroke={color} fill={isOpen ? color : 'none'} />
      {detail && <Path d={detail} stroke={isOpen ? '#fff' : color} fill="none" />}
    </Svg>
  )
}
