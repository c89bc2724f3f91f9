import { ampli } from '@kuvo/data-access-analytics'
import { IconName } from '@kuvo/ui-kit'
import { OriginationsRoutes } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { ApplicationBanner } from './ApplicationBanner'

/** For whoever has left an application on the way. */
export function ResumePAPProcess() {
  const { t } = useTranslation('feature-module-originations', { keyPrefix: 'resume-pap-banner' })
  return (
    <ApplicationBanner
      color="warning"
      icon={IconName.HandCoins}
      title={t('title')}
      description={t('description')}
      action={t('request-credit')}
      onPress={() => ampli.selectResumePreapproval()}
      screen={OriginationsRoutes.FEATURE_MODULE_ORIGINATIONS_ALREADY_APPLICATION_IN_COURSE}
    />
  )
}
