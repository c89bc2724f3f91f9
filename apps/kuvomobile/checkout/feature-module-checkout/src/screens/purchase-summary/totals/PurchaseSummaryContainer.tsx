import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import { AmountRow } from '../../../components/TotalsSheet'
import type { CartTotals } from '../../../data/types'
import { type PurchaseSummaryContainerInput, usePurchaseSummaryContainer } from './usePurchaseSummaryContainer'

interface PurchaseSummaryContainerProps extends Omit<PurchaseSummaryContainerInput, 'data'> {
  data: CartTotals
}

/** How the purchase's total comes about. */
export function PurchaseSummaryContainer(props: PurchaseSummaryContainerProps) {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'components.purchase-totals' })
  const styles = useStyles()
  const { data } = props
  const totals = usePurchaseSummaryContainer(props)
  return (
    <View style={styles.block}>
      <AmountRow label={t('products')} amount={data.formattedSubtotalAmount} />
      {data.discountAmount > 0 && (
        <AmountRow label={t('discount')} amount={`- ${data.formattedDiscountAmount}`} color="success" />
      )}
      {totals.shouldShowDiscount && totals.discountSummaryText && totals.formattedDiscountAmountWithSign !== '' && (
        <AmountRow label={totals.discountSummaryText} amount={totals.formattedDiscountAmountWithSign} color="success" />
      )}
      <ShippingRow data={data} isEstimate={totals.shouldShowEstimateLabel} />
      <Text.Legal color="interactive" role="button" onPress={totals.handleOpenBottomSheetModal} style={styles.link}>
        {t('details')}
      </Text.Legal>
    </View>
  )
}

type Shipping = Pick<CartTotals, 'shippingAmount' | 'formattedShippingAmount'>

export function ShippingRow({ data, isEstimate = false }: { data: Shipping; isEstimate?: boolean }) {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'components.purchase-totals' })
  if (typeof data.shippingAmount !== 'number') return <AmountRow label={t('shipping')} amount={t('shipping-unknown')} />
  if (data.shippingAmount === 0) return <AmountRow label={t('shipping')} amount={t('free')} color="success" />
  const label = isEstimate ? t('estimated-shipping') : t('shipping')
  return <AmountRow label={label} amount={data.formattedShippingAmount ?? ''} />
}

const useStyles = makeStyles((theme) => ({
  block: { gap: theme.Spacing12 },
  link: { alignSelf: 'flex-start', paddingVertical: theme.Spacing8 },
}))
