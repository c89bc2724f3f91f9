import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { UnknownMerchant } from '../components/UnknownMerchant'
import { ScreenContextProvider, useScreenContext } from './ScreenContext'
import { ErrorState } from './states/ErrorState'
import { LoadingState } from './states/LoadingState'
import { OptimalState } from './states/OptimalState'

export const MerchantProfileV3UIStates = { ErrorState, OptimalState, LoadingState }

/** A merchant's page in the shop. */
export const MerchantProfileV3Screen = ({ merchantSlug }: { merchantSlug: string }) => (
  <ScreenContextProvider merchantSlug={merchantSlug}>
    <MerchantProfileContent />
  </ScreenContextProvider>
)

function MerchantProfileContent() {
  const styles = useStyles()
  const { isMerchantDataLoading, isMerchantDataError, isUnknown, handleGoBack } = useScreenContext()
  const UI = MerchantProfileV3UIStates
  return (
    <View style={styles.page}>
      {isMerchantDataLoading ? (
        <UI.LoadingState />
      ) : isMerchantDataError ? (
        <UI.ErrorState />
      ) : isUnknown ? (
        <UnknownMerchant onBack={handleGoBack} />
      ) : (
        <UI.OptimalState />
      )}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({ page: { flex: 1, backgroundColor: theme.ColorBackgroundBaseWeakest } }))
