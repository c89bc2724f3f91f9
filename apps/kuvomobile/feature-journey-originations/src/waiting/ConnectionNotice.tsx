import { isGraphQLException } from '@kuvo/data-access-graphql'
import { OriginationContext } from '@kuvo/feature-module-originations'
import { Banner } from '@kuvo/ui-kit'
import { use } from 'react'
import { useTranslation } from 'react-i18next'

/** The app goes on asking by itself: whoever waits has to know why nothing comes. */
export function ConnectionNotice() {
  const { t } = useTranslation('feature-journey-originations')
  const { error, isPollingActive } = use(OriginationContext)
  if (!error || !isPollingActive || isGraphQLException(error)) return null
  return <Banner role="alert" type="warning" avatarIcon="warning" description={t('no-connection')} />
}
