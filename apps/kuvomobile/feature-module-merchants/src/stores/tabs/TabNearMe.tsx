import { ampli } from '@kuvo/data-access-analytics'
import type { SharedState } from '@kuvo/shared-state'
import { NAVBAR_TOTAL_MARGIN } from '@kuvo/ui-components'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { useEffectEvent, useLayoutEffect, useState } from 'react'
import { FlatList, View } from 'react-native'
import { useSelector } from 'react-redux'
import { usablePosition } from '../../geolocation/usablePosition'
import { useGeolocation } from '../../geolocation/useGeolocation'
import { PhysicalStoreItem } from '../components/PhysicalStoreItem'
import { SkeletonStoreItem } from '../components/SkeletonStoreItem'
import { useSortStores } from '../hooks/useSortStores'
import { COMPONENTS_MERCHANT, PhysicalStoresTabs, type StoreLocation } from '../vocabulary'
import { LocationMessageContent } from './LocationMessageContent'
import { openAppSettings } from './openAppSettings'
import { useStoresContext } from './StoresContext'

interface TabNearMeProps {
  /** Nothing while the stores are on their way. */
  data: StoreLocation[] | undefined
  /** No store is near. */
  onEmptyState: () => void
  allySlug: string
}

export function TabNearMe({ data, onEmptyState, allySlug }: TabNearMeProps) {
  const styles = useStyles()
  const navigation = useKuvoNavigation()
  const { openStoreDetailsModal } = useStoresContext()
  const { sortedStoreList, isLoading } = useSortStores(data, PhysicalStoresTabs.CLOSE_TO_ME)
  const geolocation = useSelector((state: SharedState) => state.geolocation)
  const { requestAuth } = useGeolocation()
  const isUsable = usablePosition(geolocation) !== undefined
  const [isLocated, setLocated] = useState(isUsable)
  if (isUsable && !isLocated) setLocated(true)

  const locate = useEffectEvent(() => void requestAuth())
  // Before anything is drawn: nobody is told first that their position is off.
  useLayoutEffect(() => locate(), [isUsable])

  if (geolocation.isGeoLoading) {
    return (
      <View style={styles.loading}>
        <SkeletonStoreItem />
      </View>
    )
  }
  if (isLoading || (isLocated && sortedStoreList.length > 0)) {
    return (
      <FlatList
        data={sortedStoreList}
        keyExtractor={({ slug }, position) => `${position}${slug}`}
        renderItem={({ item, index }) => (
          <PhysicalStoreItem
            withDistance
            item={item}
            onPress={openStoreDetailsModal(index, COMPONENTS_MERCHANT.ALL_STORES_LOCATION, false, allySlug)}
          />
        )}
        ListEmptyComponent={<SkeletonStoreItem size={1} />}
        contentContainerStyle={styles.list}
      />
    )
  }
  if (isLocated) return <LocationMessageContent levelMessage="WARNING" actionOnClick={onEmptyState} />
  if (geolocation.geoPermissionsDenied) {
    return (
      <LocationMessageContent
        levelMessage="ERROR"
        actionOnClick={() => {
          openAppSettings()
          navigation.goBack()
        }}
      />
    )
  }
  return (
    <LocationMessageContent
      actionOnClick={() => ampli.selectGeolocationActivation?.({ screenName: 'PHYSICAL_STORES' })}
    />
  )
}

const useStyles = makeStyles((theme) => ({
  loading: { height: 500, padding: theme.Spacing24, overflow: 'hidden' },
  list: {
    gap: theme.Spacing12,
    paddingTop: theme.Spacing24,
    paddingHorizontal: theme.Spacing24,
    paddingBottom: NAVBAR_TOTAL_MARGIN,
  },
}))
