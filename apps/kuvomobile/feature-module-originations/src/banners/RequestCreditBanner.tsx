import { ampli } from '@kuvo/data-access-analytics'
import { IconName } from '@kuvo/ui-kit'
import { OriginationsRoutes } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { ApplicationBanner } from './ApplicationBanner'

/** For whoever may ask for a credit line. */
export function RequestCreditBanner() {
  const { t } = useTranslation('feature-module-originations', { keyPrefix: 'request-credit-banner' })
  return (
    <ApplicationBanner
      color="info"
      icon={IconName.HandCoinsFilled}
      title={t('title')}
      description={t('description')}
      action={t('request-credit')}
      onPress={() => ampli.selectBannerPreapproval()}
      screen={OriginationsRoutes.FEATURE_MODULE_ORIGINATIONS_PRIVACY_POLICY_CO}
    />
  )
}
