import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import { StyleSheet, View } from 'react-native'
import { useCreditLoad } from '../../loading/useCreditLoad'
import { ErrorStatusCards } from '../../widgets/ErrorStatusCards'
import { useMiniLendingFactory } from './useMiniLendingFactory'

interface MiniLendingProps {
  /** The page itself says how much of the credit line is available: no card repeats it. */
  isAmountShown?: boolean
}

/** At most two small cards: the credit line, and what else there is to use. */
export function MiniLending({ isAmountShown }: MiniLendingProps) {
  const { loadStatus, reload } = useCreditLoad()
  const [First, Second] = useMiniLendingFactory(isAmountShown)
  if (loadStatus === 'failed') return <ErrorStatusCards handlePress={() => void reload()} />
  if (loadStatus === 'pending') {
    return (
      <View style={styles.grid}>
        <LendingPlaceHolder />
        <LendingPlaceHolder />
      </View>
    )
  }
  if (!First) return null
  return (
    <View style={styles.grid}>
      <View style={styles.gridItem}>
        <First />
      </View>
      {Second && (
        <View style={styles.gridItem}>
          <Second />
        </View>
      )}
    </View>
  )
}

const LendingPlaceHolder = () => <Skeleton colorScheme="neutral_strong" rounded={16} style={styles.placeHolder} />

const styles = StyleSheet.create({
  grid: { width: '100%', flexDirection: 'row', alignItems: 'stretch', justifyContent: 'space-between', gap: 12 },
  gridItem: { flex: 1 },
  placeHolder: { flex: 1, height: 104 },
})
