import { useTranslation } from 'react-i18next'

interface FreeShipping {
  formattedMinimumOrderAmountV2?: string | null
  freeShippingForAllProducts?: boolean | null
}

/** From which amount on shipping is free. */
export function useFreeShippingText(freeShipping?: FreeShipping | null) {
  const { t } = useTranslation('feature-module-merchants', { keyPrefix: 'merchant-screen.benefits-fragment' })
  const minimum = freeShipping?.formattedMinimumOrderAmountV2
  return freeShipping?.freeShippingForAllProducts || !minimum
    ? t('free-shipping-always')
    : t('free-shipping-from', { minimum })
}
