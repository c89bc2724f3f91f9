import { NAVBAR_TOTAL_MARGIN } from '@kuvo/ui-components'
import { makeStyles } from '@kuvo/ui-theme'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import { FlatList, View } from 'react-native'
import { PhysicalStoreItem } from '../components/PhysicalStoreItem'
import { SkeletonStoreItem } from '../components/SkeletonStoreItem'
import { StoreFilter } from '../components/StoreFilter'
import { CitySeparator, DepartmentSeparator } from '../components/separators'
import { useFilterPhysicalStores } from '../hooks/useFilterPhysicalStores'
import { useSortStores } from '../hooks/useSortStores'
import { cityOf, departmentOf, type PlaceFilter, type Row, storesIn, withHeadings } from '../sortStores'
import { COMPONENTS_MERCHANT, PhysicalStoresTabs, type StoreLocation } from '../vocabulary'
import { useStoresContext } from './StoresContext'

interface TabAllStoresProps {
  /** Nothing while the stores are on their way. */
  data: StoreLocation[] | undefined
  allySlug: string
}

export function TabAllStores({ data, allySlug }: TabAllStoresProps) {
  const { t } = useTranslation('feature-module-merchants', { keyPrefix: 'merchant-screen.filter' })
  const styles = useStyles()
  const { openStoreDetailsModal } = useStoresContext()
  const { sortedStoreList, isLoading } = useSortStores(data, PhysicalStoresTabs.ALL_STORES)
  const [place, setPlace] = useState<PlaceFilter | null>(null)
  const nowhere = { name: t('none'), code: -1 }
  const filter = useFilterPhysicalStores({
    initialStateDepartament: nowhere,
    initialStateCity: nowhere,
    optionsCity: sortedStoreList.map((store) => ({ name: departmentOf(store), city: { name: cityOf(store) } })),
    actionOnFilter: setPlace,
  })

  const renderRow = ({ item: row, index }: { item: Row; index: number }) => {
    if (row.kind === 'department') return <DepartmentSeparator departmentName={row.name} />
    if (row.kind === 'city') return <CitySeparator cityName={row.name} />
    const onPress = openStoreDetailsModal(index, COMPONENTS_MERCHANT.ALL_STORES_LOCATION, place !== null, allySlug)
    return <PhysicalStoreItem item={row.store} onPress={onPress} />
  }
  if (isLoading) {
    return (
      <View style={[styles.row, styles.loading]}>
        <SkeletonStoreItem />
      </View>
    )
  }
  return (
    <FlatList
      data={withHeadings(storesIn(sortedStoreList, place))}
      keyExtractor={(row, index) => (row.kind === 'store' ? `${index}${row.store.slug}` : `${row.kind} ${index}`)}
      renderItem={(row) => <View style={styles.row}>{renderRow(row)}</View>}
      ListHeaderComponent={
        <StoreFilter departments={[...new Set(sortedStoreList.map(departmentOf))]} filter={filter} />
      }
      ListHeaderComponentStyle={styles.filter}
      contentContainerStyle={styles.list}
    />
  )
}

const useStyles = makeStyles((theme) => ({
  list: { gap: theme.Spacing12, paddingBottom: NAVBAR_TOTAL_MARGIN },
  filter: { zIndex: 1, marginBottom: theme.Spacing12 },
  row: { paddingHorizontal: theme.Spacing24 },
  loading: { paddingTop: theme.Spacing24 },
}))
