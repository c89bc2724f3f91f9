import { Box, Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'

/** The place of a purchase in the earlier list. */
export function PurchaseSkeletonCard() {
  const styles = useStyles()
  const bar = (width: '25%' | '50%' | '20%') => (
    <Skeleton colorScheme="neutral_strong" style={[styles.bar, { width }]} />
  )
  return (
    <Box colorScheme="white" rounded={24} spacing={16} style={styles.card}>
      <View style={styles.section}>
        <View style={styles.ends}>
          {bar('25%')}
          {bar('25%')}
        </View>
        <View style={styles.item}>
          <Skeleton colorScheme="neutral_strong" style={styles.picture} />
          <View style={styles.words}>
            {bar('50%')}
            {bar('25%')}
          </View>
        </View>
      </View>
      <View style={styles.divider} />
      <View style={styles.section}>
        <View style={styles.ends}>
          {bar('25%')}
          {bar('25%')}
        </View>
        <View style={styles.ends}>
          {bar('20%')}
          {bar('20%')}
        </View>
      </View>
    </Box>
  )
}

const useStyles = makeStyles((theme) => ({
  card: { flexGrow: 1, gap: theme.Spacing16 },
  section: { gap: theme.Spacing12 },
  ends: { flexDirection: 'row', justifyContent: 'space-between' },
  item: { flexDirection: 'row', gap: theme.Spacing12 },
  words: { flex: 1, justifyContent: 'center', gap: theme.Spacing8 },
  picture: { width: 48, height: 48 },
  bar: { height: 12 },
  divider: { height: 1, backgroundColor: theme.ColorBorderBaseWeak },
}))
