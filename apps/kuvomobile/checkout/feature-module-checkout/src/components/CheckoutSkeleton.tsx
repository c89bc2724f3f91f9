import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { View, type ViewProps } from 'react-native'

const Long = () => <Skeleton style={useStyles().long} />
const Short = () => <Skeleton style={useStyles().short} />

/** A cart before it is there: the address, then two things. */
export function CheckoutSkeleton({ style, ...rest }: Omit<ViewProps, 'children'>) {
  const styles = useStyles()
  return (
    <View aria-busy {...rest} style={[styles.page, style]}>
      <View style={styles.row}>
        <Skeleton style={styles.avatar} />
        <View style={styles.pills}>
          <Long />
          <Long />
        </View>
      </View>
      {['first', 'second'].map((name) => (
        <View key={name} style={styles.group}>
          <Long />
          <View style={styles.row}>
            <Skeleton rounded={12} style={styles.picture} />
            <View style={styles.pills}>
              <Short />
              <Short />
              <Short />
              <Short />
            </View>
          </View>
        </View>
      ))}
    </View>
  )
}

const useStyles = makeStyles((theme) => {
  const pill = { height: 16, borderRadius: theme.uiKit.borderRadius.full }
  return {
    page: { gap: theme.Spacing32, paddingTop: theme.Spacing8, paddingHorizontal: theme.Spacing24 },
    row: { flexDirection: 'row', gap: theme.Spacing16 },
    group: { gap: theme.Spacing16 },
    pills: { flex: 1, justifyContent: 'space-between', gap: theme.Spacing8 },
    avatar: { width: 40, height: 40, borderRadius: 20 },
    picture: { width: 104, height: 104 },
    long: { ...pill, width: '88%' },
    short: { ...pill, width: '64%' },
  }
})
