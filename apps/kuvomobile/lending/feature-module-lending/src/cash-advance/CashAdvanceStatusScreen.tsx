import { formatCurrency } from '@kuvo/currency-util-format'
import { CashAdvanceRejectionReason } from '@kuvo/shared-bff-util-documents'
import { useBackNavigation } from '@kuvo/shared-feature-lending'
import { OrchestratorStepName, useStartOrchestratorFlow } from '@kuvo/shared-feature-orchestrator-flow'
import { AuthLayoutStyles, KuvoLoader, MessageScreen } from '@kuvo/ui-components'
import { SceneBridge, SceneSunrise } from '@kuvo/ui-icons'
import { Button } from '@kuvo/ui-kit'
import { useContactSupport } from '@kuvo/util-contact-channels'
import { useKuvoRoute } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { useUnfinishedAdvance } from './useUnfinishedAdvance'

interface StatusParams {
  status: typeof CashAdvanceRejectionReason.Processing | typeof CashAdvanceRejectionReason.Error
  amount?: number
}

/** What became of an application: it's in progress, or it failed. */
export function CashAdvanceStatusScreen() {
  const { status, amount } = useKuvoRoute<StatusParams>().params
  return status === CashAdvanceRejectionReason.Processing ? <InProgress amount={amount} /> : <Failed />
}

const useTexts = () => useTranslation('feature-module-lending', { keyPrefix: 'cash-advance.status' })

function InProgress({ amount }: { amount?: number }) {
  const { t } = useTexts()
  const { handleBack } = useBackNavigation()
  const { startOrchestratorFlow } = useStartOrchestratorFlow()
  const { handleWhatsappContact } = useContactSupport()
  const { data: unfinished, isLoading } = useUnfinishedAdvance()
  if (isLoading) {
    return (
      <AuthLayoutStyles.Container>
        <KuvoLoader message={t('looking')} />
      </AuthLayoutStyles.Container>
    )
  }

  const goOn = (processId: string) =>
    startOrchestratorFlow({ processId, initialStepKey: OrchestratorStepName.CASH_ADVANCE_REGISTER_DEVICE_CONTEXT })
  if (unfinished?.isWaitingForPerson) {
    return (
      <MessageScreen
        Scene={SceneBridge}
        title={t('unfinished.title')}
        description={t('unfinished.description')}
        handleGoBack={handleBack}
        actions={
          <Button.Primary isFullWidth onPress={() => goOn(unfinished.processId)}>
            {t('unfinished.continue')}
          </Button.Primary>
        }
      />
    )
  }
  return (
    <MessageScreen
      Scene={SceneSunrise}
      title={t('in-progress.title')}
      description={
        amount
          ? t('in-progress.description-with-amount', { amount: formatCurrency(amount) })
          : t('in-progress.description')
      }
      handleGoBack={handleBack}
      actions={
        <>
          <Button.Primary isFullWidth onPress={handleBack}>
            {t('understood')}
          </Button.Primary>
          {/* Without a trace of it on this phone nobody can say more than we. */}
          <Button.Ghost isFullWidth onPress={() => (unfinished ? goOn(unfinished.processId) : handleWhatsappContact())}>
            {t(unfinished ? 'in-progress.see' : 'support')}
          </Button.Ghost>
        </>
      }
    />
  )
}

function Failed() {
  const { t } = useTexts()
  const { handleBack } = useBackNavigation()
  const { handleWhatsappContact } = useContactSupport()
  return (
    <MessageScreen
      title={t('error.title')}
      description={t('error.description')}
      handleGoBack={handleBack}
      actions={
        <>
          <Button.Primary isFullWidth onPress={handleBack}>
            {t('understood')}
          </Button.Primary>
          <Button.Ghost isFullWidth onPress={() => handleWhatsappContact()}>
            {t('support')}
          </Button.Ghost>
        </>
      }
    />
  )
}
