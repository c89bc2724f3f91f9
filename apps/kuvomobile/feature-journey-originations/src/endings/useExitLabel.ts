import { OriginationContext } from '@kuvo/feature-module-originations'
import { use } from 'react'
import { useTranslation } from 'react-i18next'

/** Says where `handleExit` leads: whoever came from a purchase doesn't land at home. */
export function useExitLabel(toHome: string) {
  const { t } = useTranslation('feature-journey-originations')
  return use(OriginationContext).isForPurchase ? t('to-purchase') : toHome
}
