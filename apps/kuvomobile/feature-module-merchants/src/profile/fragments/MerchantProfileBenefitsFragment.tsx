import { IconName } from '@kuvo/ui-icons'
import { scrollByKeyboard } from '@kuvo/ui-primitives'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { ScrollView, View } from 'react-native'
import { BenefitCard } from '../../components/BenefitCard'
import { DiscountCard } from '../../components/DiscountCard'
import { useFreeShippingText } from '../../hooks/useFreeShippingText'
import { useScreenContext } from '../ScreenContext'

/** What this merchant gives: nothing that it doesn't. */
export function MerchantProfileBenefitsFragment() {
  const { t } = useTranslation('feature-module-merchants', { keyPrefix: 'merchant-screen.benefits-fragment' })
  const styles = useStyles()
  const { merchant, merchantData } = useScreenContext()
  const { freeShipping, discount } = merchantData?.allyBenefits ?? {}
  const shippingText = useFreeShippingText(freeShipping)
  const maximumDiscount = discount?.maximumDiscount ?? 0
  if (!freeShipping && maximumDiscount === 0) return null
  return (
    <ScrollView
      {...scrollByKeyboard}
      horizontal
      showsHorizontalScrollIndicator={false}
      style={styles.carousel}
      contentContainerStyle={styles.row}
    >
      {freeShipping && (
        <BenefitCard icon={IconName.Truck} title={t('free-shipping')} description={shippingText} style={styles.item} />
      )}
      {maximumDiscount > 0 && (
        <View style={styles.item}>
          <DiscountCard size="compact" sellerName={merchant.name} totalDiscount={maximumDiscount} />
        </View>
      )}
    </ScrollView>
  )
}

const useStyles = makeStyles((theme) => ({
  // Room for the cards' shadows.
  carousel: { flexGrow: 0, marginVertical: -theme.Spacing16 },
  row: { gap: theme.Spacing12, paddingVertical: theme.Spacing16, paddingHorizontal: theme.Spacing16 },
  item: { width: 290, maxWidth: 290, minHeight: 76 },
}))
