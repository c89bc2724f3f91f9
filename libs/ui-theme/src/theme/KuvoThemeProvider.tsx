import { createContext, type ReactNode, useContext, useEffect } from 'react'
import { showFocusRing } from './focusRing'
import { type KuvoTheme, kuvoTheme } from './kuvoTheme'
import { mergeTheme, type ThemeOverrides } from './mergeTheme'

const ThemeContext = createContext<KuvoTheme | undefined>(undefined)

interface KuvoThemeProviderProps {
  /** Laid over the surrounding theme; what it leaves out stays as it is. */
  theme?: ThemeOverrides
  children: ReactNode
}

export function KuvoThemeProvider({ theme, children }: KuvoThemeProviderProps) {
  const outer = useContext(ThemeContext) ?? kuvoTheme
  useEffect(showFocusRing, [])
  return <ThemeContext value={theme ? mergeTheme(outer, theme) : outer}>{children}</ThemeContext>
}

/** The theme of the surrounding provider, or nothing outside of one. */
export const useProvidedTheme = () => useContext(ThemeContext)

export const useTheme = () => useProvidedTheme() ?? kuvoTheme
