import { InfoCard } from '@kuvo/feature-identity-verification'
import { useTranslation } from 'react-i18next'

/** For whoever has forgotten that they are a customer. */
export function Alert() {
  const { t } = useTranslation('feature-journey-identity', { keyPrefix: 'ac-otp-confirmation' })
  return <InfoCard title={t('has-account')} description={t('has-account-text')} />
}
