import { DefaultTheme } from '@react-navigation/native'
import { createContext, type ReactElement, useMemo, useState } from 'react'
import { FONTS, SIZES } from './styles'

interface Theme {
  colors: { white: string; gray100: string; gray200: string; [name: string]: string }
  sizes: typeof SIZES
  fonts: typeof FONTS
  navigation: Pick<typeof DefaultTheme, 'dark' | 'colors'>
  appbar: { statusBarColor: string }
  bottomBar: Partial<
    Record<'activeTintColor' | 'inactiveTintColor' | 'activeBackgroundColor' | 'inactiveBackgroundColor', string>
  >
}

export const lightTheme: Theme = {
  colors: {
    white: '#fff',
    gray100: '#2196F3',
    gray200: '#6d787e',
    gray999: '#999999',
    grayEE: '#EEEEEE',
    redFF: '#FF0000',
    black: '#000000',
    darkFA: '#FAFAFA',
    darkF7: '#F7F7F7',
    gray666: '#666666',
    grayDDD: '#DDDDDD',
    grayF1F2: '#F1F2F5',
    green6F: '#6FCF97',
    green27A: '#27AE60',
    oringeFF: '#FFAA2B',
    blue2F: '#2F80ED',
  },
  sizes: SIZES,
  fonts: FONTS,
  navigation: {
    dark: false,
    colors: { ...DefaultTheme.colors, primary: '#2196F3', background: '#2196F3', text: '#fff', card: '#2196F3' },
  },
  appbar: { statusBarColor: '#135E99' },
  bottomBar: {
    activeTintColor: '#2196F3',
    inactiveTintColor: '#6d787e',
    activeBackgroundColor: '#fff',
    inactiveBackgroundColor: '#fff',
  },
}

export const darkTheme: Theme = {
  colors: { white: '#000', gray100: '#354052', gray200: '#6d787e' },
  sizes: SIZES,
  fonts: FONTS,
  navigation: {
    dark: false,
    colors: { ...DefaultTheme.colors, primary: '#2196F3', background: '#354052', text: '#000', card: '#2196F3' },
  },
  appbar: { statusBarColor: '#135E99' },
  bottomBar: {
    activeTintColor: '#2196F3',
    inactiveTintColor: '#6d787e',
    activeBackgroundColor: '#000',
    inactiveBackgroundColor: '#000',
  },
}

export const ThemeContext = createContext<{ theme: Theme; setTheme?: (theme: Theme) => void }>({ theme: lightTheme })

/** Hands the theme in effect to everything below; `theme` is only the one to start with. */
export function ThemeProvider({ theme: firstTheme, children }: { theme: Theme; children: ReactElement }) {
  const [theme, setTheme] = useState(firstTheme)
  const value = useMemo(() => ({ theme, setTheme }), [theme])
  return <ThemeContext.Provider value={value}>{children}</ThemeContext.Provider>
}
