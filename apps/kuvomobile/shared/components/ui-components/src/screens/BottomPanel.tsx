import { elevation, makeStyles } from '@kuvo/ui-theme'
import { type ComponentProps, use } from 'react'
import { View } from 'react-native'
import { SafeAreaInsetsContext } from 'react-native-safe-area-context'

/** Lies at the foot of a screen and holds what to do next. */
export function BottomPanel({ style, children, ...rest }: ComponentProps<typeof View>) {
  const bottom = use(SafeAreaInsetsContext)?.bottom ?? 0
  const styles = useStyles()
  return (
    <View {...rest} style={[styles.panel, { paddingBottom: Math.max(bottom + 8, 24) }, style]}>
      <View style={styles.handle} />
      {children}
    </View>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  panel: {
    gap: theme.Spacing12,
    paddingTop: theme.Spacing12,
    paddingHorizontal: theme.Spacing24,
    borderTopLeftRadius: borderRadius['2xl'],
    borderTopRightRadius: borderRadius['2xl'],
    backgroundColor: colors.neutral[50],
    boxShadow: elevation.sheet,
  },
  handle: {
    alignSelf: 'center',
    width: 26,
    height: 4,
    marginBottom: theme.Spacing8,
    borderRadius: borderRadius.full,
    backgroundColor: colors.neutral[200],
  },
}))
