import { ExitQuestion } from '@kuvo/deposits-ui-components'
import { PseTransactionActionType } from '@kuvo/shared-bff-util-documents'
import { useKuvoNavigation } from '@kuvo/util-navigation'
import { useTranslation } from 'react-i18next'
import { useAnswerPayment } from './useAnswerPayment'

function usePsePaymentCancellation() {
  const { answer, isPending, failure } = useAnswerPayment(PseTransactionActionType.Cancel)
  const { goBack } = useKuvoNavigation()
  return { cancelPayment: answer, goBack, isLoading: isPending, failure }
}

/** Asks before a seller's payment is turned down for good. */
export function CashOutCancellationPse() {
  const { t } = useTranslation('feature-module-cash-out', {
    keyPrefix: 'cash-out.screens.pse-payment-confirmation.cancel-modal',
  })
  const { cancelPayment, goBack, isLoading, failure } = usePsePaymentCancellation()
  return (
    <ExitQuestion
      title={t('title')}
      description={failure ?? t('description')}
      leaveLabel={t('cancel-button')}
      stayLabel={t('continue-button')}
      isLeaving={isLoading}
      isLeavingFinal
      onLeave={cancelPayment}
      onStay={goBack}
    />
  )
}
