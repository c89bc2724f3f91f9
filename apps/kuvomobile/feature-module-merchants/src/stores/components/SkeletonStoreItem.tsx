import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'

export function SkeletonStoreItem({ size = 4 }: { size?: number }) {
  const styles = useStyles()
  return (
    <View style={styles.column}>
      {Array.from({ length: size }, (_, place) => place).map((place) => (
        <View key={place} style={styles.card}>
          <Skeleton style={styles.short} />
          <Skeleton style={styles.long} />
          <Skeleton style={styles.middle} />
        </View>
      ))}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  column: { gap: theme.Spacing24, borderRadius: theme.BorderRadiusRound8, overflow: 'hidden' },
  card: { gap: theme.Spacing8 },
  short: { width: 68, height: theme.Size16 },
  long: { width: 288, maxWidth: '100%', height: 36 },
  middle: { width: 183, height: theme.Size16 },
}))
