import { formatCurrency } from '@kuvo/currency-util-format'
import { useAppSelector } from '@kuvo/shared-feature-lending'
import { useTranslation } from 'react-i18next'
import type { AccomplishBenefit } from '../data/documents'
import { BenefitDefinitionType } from '../vocabulary/benefitEnums'
import { getSpinningWheelDiscount } from '../vocabulary/getSpinningWheelDiscount'

/** Names a prize in a word or two: "15%", "$ 50.000", "12 cuotas". */
export function usePrizeText() {
  const { t } = useTranslation('feature-module-lending', { keyPrefix: 'benefits.common' })
  const currentCupo = useAppSelector(({ lending }) => lending.kuvoCupo.totalKuvoCupo)
  return ({ benefit }: AccomplishBenefit) => {
    const { type, creditLineUpgrade, maxInstallments, percentageDiscount, fixedDiscount } = benefit
    if (type === BenefitDefinitionType.CREDIT_LINE_INCREASE) return formatCurrency(creditLineUpgrade ?? 0)
    if (type === BenefitDefinitionType.KEEP_CREDIT_LINE) return formatCurrency(currentCupo ?? 0)
    if (type === BenefitDefinitionType.CREDIT_POLICY) return t('installments', { count: maxInstallments ?? 1 })
    if (type === BenefitDefinitionType.DYNAMIC_DISCOUNT)
      return `${benefit.dynamicDiscount?.calculationPercentage ?? 0}%`
    const prize = {
      type: type.toLowerCase(),
      percentageDiscount: percentageDiscount ?? undefined,
      fixedDiscount: fixedDiscount ?? undefined,
    }
    return String(getSpinningWheelDiscount(prize))
  }
}
