/*
 * Shows the page for choosing an address in one of four states. The hook brings the data and the
 * actions; the order of the checks matters, as pending comes before error, and the addresses are
 * counted only once both are ruled out.
 */
import { MorningWall } from '@kuvo/ui-icons'
import { makeStyles } from '@kuvo/ui-theme'
import { useKuvoRoute } from '@kuvo/util-navigation'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { AddressManagementUIStates } from './AddressManagementUIStates'
import { useAddressManagement } from './useAddressManagement'
import { useAddressSubmittedToast } from './useAddressSubmittedToast'

/**
 * Taken from the hook that reads them, so the route's params can't drift away from what the toast
 * needs.
 */
type Params = Parameters<typeof useAddressSubmittedToast>[0]

/** Where a purchase goes: one of the addresses that are known, or another one. */
export function AddressManagementScreen() {
  const styles = useStyles()
  const { top, bottom } = useSafeAreaInsets()
  // The page may be opened without params, and the hook wants an object.
  useAddressSubmittedToast(useKuvoRoute<Params | undefined>().params ?? {})
  const management = useAddressManagement()
  const { isPending, isError, addresses, refetch } = management
  return (
    <View style={styles.page}>
      <MorningWall />
      <View style={[styles.content, { paddingTop: top, paddingBottom: bottom }]}>
        {isPending ? (
          <AddressManagementUIStates.LoadingState />
        ) : isError ? (
          <AddressManagementUIStates.ErrorState refetch={refetch} />
        ) : addresses.length === 0 ? (
          <AddressManagementUIStates.EmptyState {...management} />
        ) : (
          <AddressManagementUIStates.OptimalState management={management} />
        )}
      </View>
    </View>
  )
}

const useStyles = makeStyles((theme) => ({
  page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest },
  content: { flex: 1 },
}))
