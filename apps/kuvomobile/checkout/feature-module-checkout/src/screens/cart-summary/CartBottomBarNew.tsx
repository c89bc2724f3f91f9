import { formatCurrency } from '@kuvo/currency-util-format'
import { useCartStructureRework } from '@kuvo/data-access-feature-toggle'
import { useInstallmentsMessage, useInterestFreeIncentives, useOpenIncentives } from '@kuvo/shared-feature-benefits'
import { useAuth } from '@kuvo/shared-state'
import { Text } from '@kuvo/ui-kit'
import { makeStyles } from '@kuvo/ui-theme'
import type { ReactNode } from 'react'
import { useTranslation } from 'react-i18next'
import { View } from 'react-native'
import type { costOf, selectionOf } from '../../cart/selection'
import { BottomBar } from '../../components/BottomBar'
import { CheckoutBenefitsInstallmentsRow } from '../../components/CheckoutBenefitsInstallmentsRow'
import { useCartSummaryCommon } from '../../components/useCartSummaryCommon'
import { useIsCartChanging } from '../../hooks/cart/useIsCartChanging'

interface CartBottomBarNewProps {
  selection: Pick<ReturnType<typeof selectionOf>, 'selectedCount' | 'selectedDiscountAmount'>
  cost: ReturnType<typeof costOf>
  onPressTotal: () => void
  bottomMargin?: number
  /** The way on. */
  children: ReactNode
}

export function CartBottomBarNew({ selection, cost, onPressTotal, bottomMargin, children }: CartBottomBarNewProps) {
  const { t } = useTranslation('feature-module-checkout', { keyPrefix: 'components.cart-common' })
  const { total, discountDetails } = cost
  const discountAmount = selection.selectedDiscountAmount + (discountDetails?.discountAmount ?? 0)
  const { selectedCount: countItems } = selection
  const { shouldShowDiscountInfo, totalLabel } = useCartSummaryCommon({ countItems, discountAmount })
  const { isFinancingBottomBarEnabled } = useCartStructureRework(useAuth().id)
  const styles = useStyles()
  return (
    <BottomBar
      totalLabel={totalLabel}
      total={total}
      // How much is taken off the whole only the server knows.
      isUpdating={useIsCartChanging() && Boolean(discountDetails)}
      onPressTotal={onPressTotal}
      bottomMargin={bottomMargin}
    >
      <View style={styles.row}>
        {isFinancingBottomBarEnabled && <Installments total={total} />}
        {shouldShowDiscountInfo && (
          <View style={styles.savings}>
            <Text.Body intensity="strong">{t('savings', { amount: formatCurrency(discountAmount) })}</Text.Body>
          </View>
        )}
      </View>
      {children}
    </BottomBar>
  )
}

/** Said only of what this person can use today, for this much. */
function Installments({ total }: { total: number }) {
  const usable = useInterestFreeIncentives({ amount: total })
  const open = useOpenIncentives(usable)
  const { installmentsMessage: best } = useInstallmentsMessage({ skuAmount: total })
  if (!best?.installmentAmount) return null
  return (
    <CheckoutBenefitsInstallmentsRow
      variant="inline"
      incentives={[{ type: best.type, maxInstallment: best.installments }]}
      formattedMonthlyInstallment={formatCurrency(best.installmentAmount)}
      onPress={open}
    />
  )
}

const useStyles = makeStyles((theme) => ({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: theme.Spacing8,
  },
  savings: {
    marginRight: -6,
    marginLeft: 'auto',
    paddingVertical: 2,
    paddingHorizontal: 6,
    borderRadius: 8,
    backgroundColor: theme.uiKit.colors.orange[100],
  },
}))
