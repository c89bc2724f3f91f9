import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'

/** Holds the place of a movement's head and of two groups of its facts. */
export function MovementSkeleton() {
  const styles = useStyles()
  return (
    <View style={styles.page}>
      <Skeleton rounded="full" style={styles.icon} />
      <Skeleton style={styles.title} />
      <Skeleton style={styles.line} />
      <Skeleton style={styles.line} />
      <Skeleton style={styles.line} />
      <GroupSkeleton />
      <GroupSkeleton />
    </View>
  )
}

function GroupSkeleton() {
  const styles = useStyles()
  const row = (
    <>
      <View style={styles.divider} />
      <View style={styles.row}>
        <Skeleton style={styles.label} />
        <Skeleton style={styles.value} />
      </View>
    </>
  )
  return (
    <View style={styles.group}>
      <Skeleton style={styles.line} />
      {row}
      {row}
    </View>
  )
}

const useStyles = makeStyles(({ uiKit: { borderRadius, colors }, ...theme }) => ({
  page: { flex: 1, gap: theme.Spacing12, padding: theme.Spacing24, overflow: 'hidden' },
  icon: { width: 48, height: 48 },
  title: { width: '70%', height: 32 },
  line: { width: '50%', height: 16 },
  group: {
    gap: theme.Spacing12,
    marginTop: theme.Spacing12,
    padding: theme.Spacing16,
    borderWidth: 1,
    borderRadius: borderRadius.xl,
    borderColor: colors.neutral[200],
  },
  divider: { height: 1, backgroundColor: colors.neutral[200] },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  label: { width: '30%', height: 16 },
  value: { width: '40%', height: 16 },
}))
