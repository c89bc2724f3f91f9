import { makeStyles } from '@kuvo/ui-theme'
import { View } from 'react-native'
import { Cover } from '../Cover'
import { MerchantProfileBenefitsFragment } from '../fragments/MerchantProfileBenefitsFragment'
import { MerchantProfileHeaderFragment } from '../fragments/MerchantProfileHeaderFragment'
import { MerchantProfileHeroFragment } from '../fragments/MerchantProfileHeroFragment'
import { MerchantProfileIncentivesFragment } from '../fragments/MerchantProfileIncentivesFragment'
import { MerchantProfileInfoBannerFragment } from '../fragments/MerchantProfileInfoBannerFragment'
import { MerchantProfileProductFiltersFragment } from '../fragments/MerchantProfileProductFiltersFragment'
import { MerchantProfileProductsFragment } from '../fragments/MerchantProfileProductsFragment'
import { MerchantProfileRecommendationsFragment } from '../fragments/MerchantProfileRecommendationsFragment'
import { useScreenContext } from '../ScreenContext'

export function OptimalState() {
  return (
    <>
      <MerchantProfileHeaderFragment />
      <MerchantProfileProductsFragment header={<AboveProducts />} />
    </>
  )
}

function AboveProducts() {
  const styles = useStyles()
  const { merchantData } = useScreenContext()
  const sellsHere = merchantData?.config?.marketplaceActive === true
  return (
    <View style={styles.sections}>
      <View>
        <Cover />
        <MerchantProfileHeroFragment />
      </View>
      {/* They hold for what is bought in the shop. */}
      {sellsHere && <MerchantProfileIncentivesFragment />}
      <MerchantProfileBenefitsFragment />
      {!sellsHere && <MerchantProfileInfoBannerFragment />}
      <MerchantProfileRecommendationsFragment />
      {sellsHere && <MerchantProfileProductFiltersFragment />}
    </View>
  )
}

const useStyles = makeStyles((theme) => ({ sections: { gap: theme.Spacing24, marginBottom: -theme.Spacing16 } }))
