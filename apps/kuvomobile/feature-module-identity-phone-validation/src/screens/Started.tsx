/*
 * Opens the flow and stays blank unless loading the standing has failed; then it offers a retry,
 * and a way back that emits the cancel event.
 */
import { LoadFailed, Page } from '@kuvo/ui-components'
import { useTranslation } from 'react-i18next'
import { useEmitPhoneValidationEvents } from '../events/useEmitPhoneValidationEvents'
import { usePhoneValidation } from '../process/PhoneValidationContext'

/** Shows nothing until it is known where the check stands. */
export function Started() {
  const { t } = useTranslation('feature-module-identity-phone-validation', { keyPrefix: 'started' })
  const { emitUserCancel } = useEmitPhoneValidationEvents()
  const { hasFailed, lookAgain } = usePhoneValidation()
  if (!hasFailed) return null
  // A retry that fails again rejects; the catch absorbs that, and the page stays.
  return (
    <Page title={t('title')} onBack={() => emitUserCancel()}>
      <LoadFailed onRetry={() => lookAgain().catch(() => {})} />
    </Page>
  )
}
