import { TransactionFeedback } from '@kuvo/deposits-ui-components'
import { Button, Icon, IconName, Text } from '@kuvo/ui-kit'
import { useTranslation } from 'react-i18next'
import { useCashOutFeedbackContext } from './CashOutFeedbackProvider'

interface FeedbackActionsProps {
  showShareReceipt?: boolean
}

export function FeedbackActions({ showShareReceipt = false }: FeedbackActionsProps) {
  const { t } = useTranslation('feature-module-cash-out', { keyPrefix: 'cash-out.screens.transfer-feedback.actions' })
  const { statuses, handleShare, actions } = useCashOutFeedbackContext()
  return (
    <TransactionFeedback.Footer>
      {statuses.hasShareFailed && <Text.Body role="alert">{t('share-failed')}</Text.Body>}
      {showShareReceipt && (
        <Button.Primary
          isFullWidth
          isLoading={statuses.isSharing}
          iconLeft={<Icon name={IconName.Upload} color="system" intensity="50" />}
          onPress={handleShare}
        >
          {t('share-receipt')}
        </Button.Primary>
      )}
      <Button.Secondary isFullWidth onPress={actions.onGoBack}>
        {t('go-back')}
      </Button.Secondary>
    </TransactionFeedback.Footer>
  )
}
