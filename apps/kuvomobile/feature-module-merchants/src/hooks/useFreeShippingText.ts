import { useTranslation } from 'react-i18next'

interface FreeShipping {
  formattedMinimumOrderAmountV2?: string | null
  freeShippingForAllProducts?: boolean | null
}

/** From which amount on shipping is free. */
export function useFreeShippingText(freeShipping?: FreeShipping | null) {
  const { t } = useTranslation('feature-module-merchants', { keyPrefix: 'merchant-screen.benefits-fragment' })
  const minimum = freeShipping?.formattedMinimumOrderAmountV2 ?? ''
  // "$ 0" is no minimum. One that there is holds for all products too.
  if (/[1-9]/.test(minimum)) return t('free-shipping-from', { minimum })
  return t(freeShipping?.freeShippingForAllProducts ? 'free-shipping-always' : 'free-shipping-some')
}
