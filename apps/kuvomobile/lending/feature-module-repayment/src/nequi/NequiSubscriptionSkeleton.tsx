import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'

const lines = [1, 2, 3, 4]

export function NequiSubscriptionSkeleton() {
  const styles = useStyles()
  const text = (
    <View style={styles.text}>
      {lines.map((line) => (
        <Skeleton key={line} colorScheme="neutral_strong" rounded="full" style={styles.line} />
      ))}
    </View>
  )
  return (
    <View aria-busy style={styles.page}>
      <View>
        <Skeleton colorScheme="neutral_strong" style={styles.icon} />
        <Skeleton colorScheme="neutral_strong" rounded="full" style={styles.title} />
        {text}
        <Skeleton colorScheme="neutral_strong" style={styles.box} />
        {text}
      </View>
      <Skeleton colorScheme="neutral_strong" style={styles.button} />
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  page: {
    flex: 1,
    justifyContent: 'space-between',
    padding: theme.Size16,
  },
  icon: { width: 40, height: 40 },
  title: { height: theme.Size24, marginTop: theme.Spacing32 },
  text: { gap: theme.Spacing4, marginTop: theme.Size16 },
  line: { height: theme.Size16 },
  box: { height: 100, marginVertical: theme.Size24 },
  button: { height: 48 },
}))
