import { deviceContext, type StepProps, useRegisterOnce, WaitingStep } from '@kuvo/shared-feature-orchestrator-flow'
import { LoadFailed } from '@kuvo/ui-components'
import { useTranslation } from 'react-i18next'
import { useRegisterDeviceContext } from './useRegisterDeviceContext'

/** Tells the server on which phone somebody buys; it decides what comes next. */
export function RegisterDeviceContextStage({ processId }: Pick<StepProps, 'processId'>) {
  const { t } = useTranslation('feature-module-checkout-register-device-context')
  const { register, isLoading, error } = useRegisterDeviceContext()
  const registerThisPhone = () => register({ checkoutId: processId, ...deviceContext() })
  useRegisterOnce(processId, registerThisPhone)

  if (error && !isLoading) {
    return <LoadFailed title={t('failed.title')} description={t('failed.description')} onRetry={registerThisPhone} />
  }
  return <WaitingStep message={t('registering')} />
}
