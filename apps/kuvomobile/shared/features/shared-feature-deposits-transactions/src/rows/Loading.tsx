import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'

/** Holds the place of a movement. */
export function Loading() {
  const styles = useStyles()
  return (
    <View aria-busy style={styles.row}>
      <Skeleton style={styles.icon} />
      <View style={styles.middle}>
        <Skeleton style={styles.title} />
        <Skeleton style={styles.date} />
      </View>
      <Skeleton style={styles.amount} />
    </View>
  )
}

const useStyles = makeStyles(({ uiKit: { size, spacing, borderRadius } }) => ({
  row: { flexDirection: 'row', gap: spacing[3] },
  icon: { width: size[40], height: size[40], borderRadius: borderRadius.xl },
  middle: { flex: 1, gap: spacing[1] },
  title: { height: size[24] },
  date: { width: 100, height: size[16] },
  amount: { width: 100, height: size[24] },
}))
