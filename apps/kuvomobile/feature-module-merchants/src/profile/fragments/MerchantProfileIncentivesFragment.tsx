import { Incentives, IncentivesBannerContainer, useElevateBenefits } from '@kuvo/shared-feature-benefits'
import { makeStyles } from '@kuvo/ui-theme'
import { FeatureMarketplaceRoutes } from '@kuvo/util-navigation'
import { View } from 'react-native'
import { useScreenContext } from '../ScreenContext'

/** The server words incentives here as for the search. */
const screenName = FeatureMarketplaceRoutes.FEATURE_MODULE_MARKETPLACE_SEARCH_AND_RESULTS

/** What the person can buy without interest today; nothing for whoever can't. */
export function MerchantProfileIncentivesFragment() {
  const styles = useStyles()
  const { incentives, isTag6x0ReleaseEnabled } = useScreenContext()
  const { shouldShowElevate } = useElevateBenefits()
  if (incentives.length === 0) return null
  const shown = { screenName, incentives }
  return (
    <View style={styles.place}>
      {!isTag6x0ReleaseEnabled ? (
        <IncentivesBannerContainer testID="incentives-banner" {...shown} />
      ) : shouldShowElevate ? (
        <Incentives.ElevateBenefitsAlert testID="benefits-alert" {...shown} />
      ) : (
        <Incentives.BenefitsAlert testID="benefits-alert" variant="tile" {...shown} />
      )}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({ place: { paddingHorizontal: theme.Spacing16 } }))
