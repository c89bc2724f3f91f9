import { MorningWall } from '@kuvo/ui-icons'
import { makeStyles } from '@kuvo/ui-theme'
import { useHeaderHeight } from '@react-navigation/elements'
import type { ReactNode } from 'react'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

/** What lies beneath the see-through header. */
export function MovementPage({ isPlain = false, children }: { isPlain?: boolean; children: ReactNode }) {
  const styles = useStyles()
  const paddingTop = useHeaderHeight()
  return (
    <View style={styles.page}>
      {!isPlain && <MorningWall />}
      <View style={[styles.content, { paddingTop }]}>{children}</View>
    </View>
  )
}

/** The buttons at the foot of the page. */
export function ActionsContainer({ children }: { children: ReactNode }) {
  const styles = useStyles()
  const { bottom } = useSafeAreaInsets()
  return <View style={[styles.actions, { paddingBottom: Math.max(bottom, 16) }]}>{children}</View>
}

const useStyles = makeStyles(({ uiKit: { colors }, ...theme }) => ({
  page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest },
  content: { flex: 1 },
  actions: {
    gap: theme.Spacing12,
    paddingTop: theme.Spacing16,
    paddingHorizontal: theme.Spacing24,
    borderTopWidth: 1,
    borderColor: colors.neutral[200],
  },
}))
