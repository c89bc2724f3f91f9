import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'

const options = [1, 2, 3, 4, 5]

/** Stands for the step that is about to open. */
export function RepaymentSkeleton() {
  const styles = useStyles()
  return (
    <View aria-busy style={styles.page}>
      <View>
        <View style={styles.text}>
          <Skeleton rounded="full" style={styles.line} />
          <Skeleton rounded="full" style={styles.title} />
        </View>
        {options.map((option) => (
          <Skeleton key={option} style={styles.option} />
        ))}
      </View>
      <View style={styles.footer}>
        <Skeleton rounded="full" style={styles.line} />
        <Skeleton style={styles.button} />
      </View>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  page: {
    flex: 1,
    justifyContent: 'space-between',
    padding: theme.Spacing16,
  },
  text: { gap: theme.Spacing4, marginTop: theme.Spacing16, marginBottom: theme.Spacing32 },
  line: { height: theme.Size16 },
  title: { height: theme.Size24 },
  option: { height: 48, marginVertical: theme.Spacing12 },
  footer: { gap: theme.Spacing16 },
  button: { height: 48 },
}))
