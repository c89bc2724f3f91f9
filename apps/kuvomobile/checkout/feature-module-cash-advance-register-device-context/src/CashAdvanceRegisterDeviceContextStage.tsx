import { deviceContext, type StepProps, useRegisterOnce, WaitingStep } from '@kuvo/shared-feature-orchestrator-flow'
import { LoadFailed } from '@kuvo/ui-components'
import { useTranslation } from 'react-i18next'
import { useCashAdvanceRegisterDeviceContext } from './useCashAdvanceRegisterDeviceContext'

/** Tells the server on which phone somebody borrows; it decides what comes next. */
export function CashAdvanceRegisterDeviceContextStage({ processId }: Pick<StepProps, 'processId'>) {
  const { t } = useTranslation('feature-module-cash-advance-register-device-context')
  const { register, isLoading, error } = useCashAdvanceRegisterDeviceContext()
  const registerThisPhone = () => register({ applicationId: processId, ...deviceContext() })
  useRegisterOnce(processId, registerThisPhone)

  if (error && !isLoading) {
    return <LoadFailed title={t('failed.title')} description={t('failed.description')} onRetry={registerThisPhone} />
  }
  return <WaitingStep message={t('registering')} />
}
