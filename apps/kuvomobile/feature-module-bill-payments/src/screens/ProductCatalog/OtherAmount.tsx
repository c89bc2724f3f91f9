import { useAmountField } from '@kuvo/ui-components'
import { Input } from '@kuvo/ui-kit'
import { useState } from 'react'
import { useTranslation } from 'react-i18next'
import type { TopUpProduct } from '../../data/topUps'
import { formatAmount } from '../../formats'
import { isWithin } from './catalogue'

interface OtherAmountProps {
  product: TopUpProduct
  amount?: number
  onChange: (amount: number) => void
}

/** For an amount that none of the usual ones is. */
export function OtherAmount({ product, amount = 0, onChange }: OtherAmountProps) {
  const { t } = useTranslation('feature-module-bill-payments', { keyPrefix: 'screens.product-catalog.other-amount' })
  const field = useAmountField(amount, onChange)
  const [hasLeft, setHasLeft] = useState(false)
  const isWrong = amount > 0 && !isWithin(amount, product) && (hasLeft || amount > (product.maxAmount ?? amount))
  const limits = { least: formatAmount(product.minAmount), most: formatAmount(product.maxAmount) }
  return (
    <Input
      label={t('label')}
      helper={product.maxAmount ? t('limits', limits) : t('least', limits)}
      status={isWrong ? 'error' : null}
      placeholder="$ 0"
      keyboardType="numeric"
      returnKeyType="done"
      autoFocus
      onBlur={() => setHasLeft(true)}
      {...field}
    />
  )
}
