import { isGraphQLException } from '@kuvo/data-access-graphql'
import { OriginationContext } from '@kuvo/feature-module-originations'
import { Banner } from '@kuvo/ui-kit'
import { use, useState } from 'react'
import { useTranslation } from 'react-i18next'

/** The app goes on asking by itself: whoever waits has to know why nothing comes. */
export function ConnectionNotice() {
  const { t } = useTranslation('feature-journey-originations')
  const { error, isFetching, isPollingActive } = use(OriginationContext)
  // The last answer holds while the next question is on its way: else the notice would come and go with each of them.
  const [latest, setLatest] = useState(error)
  if (!isFetching && latest !== error) setLatest(error)
  if (!latest || !isPollingActive) return null
  const reason = isGraphQLException(latest) ? 'not-yet' : 'no-connection'
  return <Banner role="alert" type="warning" avatarIcon="warning" description={t(reason)} />
}
