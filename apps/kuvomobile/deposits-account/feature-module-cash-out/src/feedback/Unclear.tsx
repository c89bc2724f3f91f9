import { TransactionFeedback } from '@kuvo/deposits-ui-components'
import { DepositAccountTransferType } from '@kuvo/shared-bff-util-documents'
import { Button, IconName } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { useCashOutForm } from '../flow/CashOutProvider'
import { useCashOutFeedbackContext } from './CashOutFeedbackProvider'

/** Neither sent nor failed: the server knows nothing of it, or can't be asked. The same again does no harm. */
export function Unclear() {
  const { t } = useTranslation('feature-module-cash-out', { keyPrefix: 'cash-out.screens.transfer-feedback.unclear' })
  const { statuses, actions } = useCashOutFeedbackContext()
  const isTransfer = useCashOutForm().getValues('method') !== DepositAccountTransferType.Pse
  const canSendAgain = statuses.isUnknown && isTransfer
  const context = canSendAgain ? 'unknown' : 'unreachable'
  return (
    <>
      <TransactionFeedback>
        <TransactionFeedback.Header
          icon={IconName.Warning}
          color="warning"
          title={t(`${context}.title`)}
          description={t(`${context}.description`)}
        />
      </TransactionFeedback>
      <TransactionFeedback.Footer>
        {canSendAgain ? (
          <Button.Primary isFullWidth onPress={actions.onSendAgain}>
            {t('send-again')}
          </Button.Primary>
        ) : (
          <Button.Primary isFullWidth isLoading={statuses.isAsking} onPress={actions.onAskAgain}>
            {t('ask-again')}
          </Button.Primary>
        )}
        <Button.Secondary isFullWidth onPress={actions.onGoBack}>
          {t('leave')}
        </Button.Secondary>
      </TransactionFeedback.Footer>
    </>
  )
}
