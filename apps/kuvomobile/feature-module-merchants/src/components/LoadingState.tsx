/*
 * Draws grey blocks roughly where the parts of the page will be: a back button, logo and names,
 * lines of text, chips, a deal and a location. It takes no data and only reads the safe area.
 */
import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'

/**
 * Only the length matters; the numbers serve as keys.
 */
const four = [0, 1, 2, 3]

/** Holds the place of a merchant's page in its older form. */
export function LoadingState() {
  const styles = useStyles()
  const { top } = useSafeAreaInsets()
  // One element used in two places below. React allows this, as an element is only a description,
  // and each place gets its own skeletons.
  const row = (
    <View style={styles.row}>
      {four.map((place) => (
        <Skeleton key={place} style={styles.chip} />
      ))}
    </View>
  )
  // The empty first view keeps the blocks below the status bar. It counts as a child, so one gap
  // follows it as well.
  return (
    <View testID="merchant-loading" style={styles.page}>
      <View style={{ height: top }} />
      <Skeleton rounded="full" style={styles.back} />
      <View style={styles.row}>
        <Skeleton style={styles.logo} />
        <View style={styles.lines}>
          <Skeleton style={styles.title} />
          <Skeleton style={styles.line} />
        </View>
      </View>
      <View style={styles.lines}>
        <Skeleton style={styles.line} />
        <Skeleton style={styles.line} />
      </View>
      {row}
      <Skeleton style={styles.deal} />
      <Skeleton style={styles.location} />
      <View style={styles.lines}>
        <Skeleton style={styles.title} />
        {row}
      </View>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  page: { gap: theme.Spacing24, paddingHorizontal: theme.Spacing24 },
  row: { flexDirection: 'row', alignItems: 'center', gap: theme.Spacing12 },
  back: { width: theme.Size40, height: theme.Size40 },
  logo: { width: 76, height: 76 },
  lines: { flexGrow: 1, gap: theme.Spacing8 },
  title: { width: '60%', height: theme.Size24 },
  line: { height: theme.Size16 },
  chip: { flex: 1, height: theme.Size40 },
  deal: { height: 220 },
  location: { height: 180 },
}))
