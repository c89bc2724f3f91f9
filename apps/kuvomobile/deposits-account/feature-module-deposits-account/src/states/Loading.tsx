import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { Loading as AccountLoading } from '../account/Loading'
import { PageFrame } from '../page/PageFrame'

const bar = { colorScheme: 'neutral_strong' } as const

/** The page's shapes while it isn't known how the account is. */
export function Loading() {
  const styles = useStyles()
  return (
    <PageFrame>
      <View aria-busy style={styles.page}>
        <View style={styles.header}>
          <View style={styles.titles}>
            <Skeleton {...bar} rounded={12} style={styles.title} />
            <Skeleton {...bar} rounded={8} style={styles.subtitle} />
          </View>
          <Skeleton {...bar} rounded={12} style={styles.button} />
        </View>
        <View style={styles.options}>
          <Skeleton {...bar} rounded={12} style={styles.option} />
          <Skeleton {...bar} rounded={12} style={styles.option} />
        </View>
        <AccountLoading />
      </View>
    </PageFrame>
  )
}

const useStyles = makeStyles((theme) => ({
  page: { gap: theme.Spacing24 },
  header: { flexDirection: 'row', justifyContent: 'space-between' },
  titles: { gap: theme.Spacing8 },
  title: { width: 160, height: 36 },
  subtitle: { width: 120, height: 16 },
  button: { width: 24, height: 24 },
  options: { flexDirection: 'row', gap: theme.Spacing4 },
  option: { width: 112, height: 48 },
}))
