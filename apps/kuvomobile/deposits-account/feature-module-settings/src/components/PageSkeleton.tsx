import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { SettingsLayout } from '../layout/SettingsLayout'

/** What a settings page looks like before it is there: a header, a title, and as many blocks as it will have. */
export function PageSkeleton({ blocks }: { blocks: readonly (40 | 64)[] }) {
  const styles = useStyles()
  return (
    <SettingsLayout>
      <View role="status" aria-busy style={styles.column}>
        <Skeleton colorScheme="neutral_strong" rounded={12} style={styles[40]} />
        <Skeleton colorScheme="neutral_strong" style={[styles[64], styles.title]} />
        {blocks.map((height, index) => (
          <Skeleton key={index} colorScheme="neutral_strong" style={styles[height]} />
        ))}
      </View>
    </SettingsLayout>
  )
}

const useStyles = makeStyles(({ size, spacing }) => ({
  column: { gap: spacing[16] },
  title: { marginBottom: spacing[16] },
  40: { width: '100%', height: size[40] },
  64: { width: '100%', height: size[64] },
}))
