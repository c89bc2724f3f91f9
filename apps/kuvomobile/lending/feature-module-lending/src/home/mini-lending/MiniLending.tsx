import { useCreditLoad } from '@kuvo/shared-feature-lending'
import { Skeleton } from '@kuvo/ui-components-mobile-legacy'
import type { ComponentType } from 'react'
import { StyleSheet, View } from 'react-native'
import { ErrorStatusCards } from '../../widgets/ErrorStatusCards'
import type { FamilyProps } from './MiniEligibility'
import { useMiniLendingFactory } from './useMiniLendingFactory'

/** At most two small cards: the credit line, and what else there is to use. */
export function MiniLending() {
  const { loadStatus, reload } = useCreditLoad()
  const families = useMiniLendingFactory()
  if (loadStatus === 'failed') return <ErrorStatusCards handlePress={() => void reload()} />
  if (loadStatus === 'pending') {
    return (
      <View style={styles.grid}>
        <LendingPlaceHolder />
        <LendingPlaceHolder />
      </View>
    )
  }
  return families.length > 0 && <LendingGrid families={families} />
}

/** Two share the width, one fills it. */
export function LendingGrid({ families: [First, Second] }: { families: ComponentType<FamilyProps>[] }) {
  return (
    <View style={styles.grid}>
      <View style={styles.gridItem}>{First && <First isAlone={!Second} />}</View>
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
  grid: {
    width: '100%',
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'stretch',
    justifyContent: 'space-between',
    gap: 12,
  },
  gridItem: { flex: 1 },
  placeHolder: { flex: 1, height: 104 },
})
