import { StyleSheet } from 'react-native'
import { useTheme } from './KuvoThemeProvider'
import type { KuvoTheme } from './kuvoTheme'

type Styles = Parameters<typeof StyleSheet.create>[0]

/** Styles as a function of a theme, made once for each theme. */
export function stylesByTheme<Theme extends object, T extends Styles>(create: (theme: Theme) => T & Styles) {
  const made = new WeakMap<Theme, Readonly<T>>()
  return (theme: Theme) => {
    const known = made.get(theme)
    if (known) return known
    const styles = StyleSheet.create<T>(create(theme))
    made.set(theme, styles)
    return styles
  }
}

/** `const useStyles = makeStyles((theme) => ({ box: { padding: theme.Spacing16 } }))` */
export function makeStyles<T extends Styles>(create: (theme: KuvoTheme) => T & Styles) {
  const stylesOf = stylesByTheme<KuvoTheme, T>(create)
  return function useStyles() {
    return stylesOf(useTheme())
  }
}
