import { ampli } from '@kuvo/data-access-analytics'
import { OriginationContext, OriginationsModuleHooks } from '@kuvo/feature-module-originations'
import { use } from 'react'
import { useTranslation } from 'react-i18next'
import { Ending } from './Ending'
import { useExitLabel } from './useExitLabel'

export function ExpiredApplication() {
  const { t } = useTranslation('feature-journey-originations', { keyPrefix: 'expired-application' })
  const { handleExit } = use(OriginationContext)
  const { clearPreapprovalMutation } = OriginationsModuleHooks.useCreatePreapproval()
  function leave() {
    clearPreapprovalMutation.mutate()
    ampli.papExpiredApplicationContinue()
    handleExit()
  }
  return (
    <Ending
      testID="expired-application-screen"
      title={t('title')}
      description={t('description')}
      action={useExitLabel(t('actions.new-request'))}
      onLeave={leave}
    />
  )
}
